/*
 * Tells the display that the glove-slot player at an index shifts, with flags for attacker and
 * shifting.
 */
namespace ZarnGame;

public class GloveSlot_PlayerShiftDA : DisplayActionBase
{
    public int PlayerIndex;
    public bool IsAttacker;
    public bool IsShifting;

    public GloveSlot_PlayerShiftDA(int playerIndex, bool isAttacker, bool isShifting)
    {
        PlayerIndex = playerIndex;
        IsAttacker = isAttacker;
        IsShifting = isShifting;
    }
}
