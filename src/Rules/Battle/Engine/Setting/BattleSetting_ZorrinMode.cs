namespace ZarnGame;

/// <summary>A basic time and a reserve, which playing cards refills.</summary>
public class BattleSetting_ZorrinMode : BattleSetting_TurnTimeBase
{
    public readonly float basicTurnTime;
    public readonly float startReservedTime;
    public readonly float reservedTimeFromPlayCard;
    public readonly float maxReservedTime;

    public BattleSetting_ZorrinMode(BattleSetting_TurnTimeSetting setting)
    {
        basicTurnTime = setting.basicTurnTime;
        setting.getInputParam(0, 40, out startReservedTime);
        setting.getInputParam(1, 5, out reservedTimeFromPlayCard);
        setting.getInputParam(2, 40, out maxReservedTime);
    }

    public override float Compute(PlayerBase player) => throw new NotImplementedException();
}
