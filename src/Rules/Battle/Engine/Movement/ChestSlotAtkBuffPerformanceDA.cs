/*
 * Carries a buff value and a player index as a display action, adding no model change of its own.
 */
namespace ZarnGame;

public class ChestSlotAtkBuffPerformanceDA : DisplayActionBase
{
    public int buffValue;
    public int playerIndex;

    public ChestSlotAtkBuffPerformanceDA(int buffValue, int playerIndex)
    {
        this.buffValue = buffValue;
        this.playerIndex = playerIndex;
    }
}
