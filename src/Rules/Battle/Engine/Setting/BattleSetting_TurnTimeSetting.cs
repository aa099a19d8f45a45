using ProtoBuf;

namespace ZarnGame;

/// <summary>Names the turn time rule and gives its numbers.</summary>
[ProtoContract]
public class BattleSetting_TurnTimeSetting
{
    [ProtoMember(10)] public string timeRuleClassName = "";
    [ProtoMember(20)] public float basicTurnTime;
    [ProtoMember(30)] public List<float> inputParams = [];

    public BattleSetting_TurnTimeSetting() { }

    public BattleSetting_TurnTimeSetting(GameModeExcelEntity row)
    {
        timeRuleClassName = row.timeRuleClassName;
        basicTurnTime = row.basicTurnTime;
        inputParams = row.inputParams;
    }

    /// <returns>The named rule, or the unlimited one when there is none of that name.</returns>
    public BattleSetting_TurnTimeBase GenerateClass() => timeRuleClassName switch
    {
        nameof(BattleSetting_FixedValueTurnTime) => new BattleSetting_FixedValueTurnTime(this),
        nameof(BattleSetting_ZorrinMode) => new BattleSetting_ZorrinMode(this),
        _ => new BattleSetting_UnlimitedTime(),
    };

    /// <returns>Whether there is such a parameter; without one the value is the default.</returns>
    public bool getInputParam(int index, float defaultValue, out float value)
    {
        var isGiven = index >= 0 && index < inputParams.Count;
        value = isGiven ? inputParams[index] : defaultValue;
        return isGiven;
    }
}
