/*
 * Identifies the effect by player and name alone, without an index.
 */
namespace ZarnGame;

public class RemovePlayerEffectDA : DisplayActionBase
{
    public int PlayerIndex;
    public string effectName;

    public RemovePlayerEffectDA(int playerIndex, string effectName)
    {
        PlayerIndex = playerIndex;
        this.effectName = effectName;
    }
}
