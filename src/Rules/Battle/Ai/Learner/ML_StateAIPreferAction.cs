namespace ZarnGame;

/// <summary>An action as the three integers that a learner reads and answers with; see <see cref="ML_ActionParser"/>.</summary>
public class ML_StateAIPreferAction : ML_DataBase
{
    public int actionType;
    public int actionParam;
    public int slotParam;

    public override List<int> GetMLEncode() => [actionType, actionParam, slotParam];

    public override string ToString() => $"actionType={actionType}, actionParam={actionParam}, slotParam={slotParam}";
}
