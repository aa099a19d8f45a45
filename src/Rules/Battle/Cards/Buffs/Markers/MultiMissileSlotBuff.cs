/*
 * Keeps a missile count that starts at 1 and grows only through ModifySelf; the icon's number, the
 * description and the AI's points are all read from it.
 */
namespace ZarnGame;

/// <summary>Counts the missile slots that a player has stopped on: each time one missile more is fired.</summary>
public class MultiMissileSlotBuff : AbilityBuffBase
{
    private const float PointsPerMissile = 40;

    public MultiMissileSlotBuff()
    {
        buffType = EBuffType.MultiMissile;
        utilityType = EBuffUtilityType.Notify;
    }

    public int MissileCount { get; private set; } = 1;

    public override bool ShouldShowSubNumber => true;

    public override int GetSubNumber => MissileCount;

    /// <summary>
    /// Adds to the count instead of replacing it: [1] turns 1 into 2. A list without exactly one
    /// value is ignored, and fractions are cut off.
    /// </summary>
    public override void ModifySelf(List<float> value)
    {
        if (value is [float more]) MissileCount += (int)more;
    }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        string.Format(base.GetRealDesc(player, dataModel), MissileCount);

    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => MissileCount * PointsPerMissile;
}
