/*
 * Names an effect to add to a player; WithTrigger is passed along as given, without being
 * evaluated here.
 */
namespace ZarnGame;

public class AddPlayerEffectDA : DisplayActionBase
{
    public int PlayerIndex;
    public string effectName;
    public bool WithTrigger;

    public AddPlayerEffectDA(int playerIndex, string effectName, bool withTrigger)
    {
        PlayerIndex = playerIndex;
        this.effectName = effectName;
        WithTrigger = withTrigger;
    }
}
