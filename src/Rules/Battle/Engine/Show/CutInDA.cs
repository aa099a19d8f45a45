/*
 * Describes a banner by its kind, a data id and the players concerned. The short constructor
 * leaves both player indexes at 0, which is also the first player's index, so use the long one
 * where the players matter.
 */
namespace ZarnGame;

/// <summary>A banner: a card, a reaction, a reminder.</summary>
public class CutInDA : DisplayActionBase
{
    public ECutInType cutInType;
    public string dataId = "";
    public int casterIndex;
    public int receiverIndex;
    public int level = 1;
    /// <summary>
    /// Its meaning depends on the banner: the cooldown reminder at a turn's start passes the turns
    /// left.
    /// </summary>
    public int param;

    public CutInDA(ECutInType cutInType, string dataId)
    {
        this.cutInType = cutInType;
        this.dataId = dataId;
    }

    public CutInDA(ECutInType cutInType, string dataId, int casterIndex, int receiverIndex, int level, int param)
    {
        this.cutInType = cutInType;
        this.dataId = dataId;
        this.casterIndex = casterIndex;
        this.receiverIndex = receiverIndex;
        this.level = level;
        this.param = param;
    }

    public override string GetDALog() =>
        base.GetDALog() + $"[cutInType = {cutInType}, dataId = {dataId}, caster = {casterIndex}, receiver = {receiverIndex}]";
}
