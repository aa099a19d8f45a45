/*
 * Carries a player's index and an on/off state, so one type serves both directions of the change.
 */
namespace ZarnGame;

public class ChangePipkin_MafiaSkinDA : DisplayActionBase
{
    public int playerIndex;
    public bool isBoostOn;

    public ChangePipkin_MafiaSkinDA(int playerIndex, bool isBoostOn)
    {
        this.playerIndex = playerIndex;
        this.isBoostOn = isBoostOn;
    }
}
