/*
 * Holds one map slot for a learner; both indices are -1 until they are set.
 */
namespace ZarnGame;

public class ML_StateMapSlot
{
    public int indexOfSlot = -1;
    public int x;
    public int y;
    public int counterClockwiseIndex = -1;
    public MapSlotEffectBase? slotEffect;
    public NPCBase? slotNPC;
}
