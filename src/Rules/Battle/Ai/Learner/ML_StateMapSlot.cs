/*
 * Encodes a slot as its ring index and four flags for its effect; a slot without an effect counts
 * as id 0, which sets the first flag.
 */
namespace ZarnGame;

public class ML_StateMapSlot : ML_DataBase
{
    public int indexOfSlot = -1;
    public int x;
    public int y;
    public int counterClockwiseIndex = -1;
    public MapSlotEffectBase? slotEffect;
    public NPCBase? slotNPC;

    public override List<int> GetMLEncode() => [counterClockwiseIndex, .. OneHot(slotEffect?.getML_Id() ?? 0, 4)];
}
