namespace ZarnGame;

public partial class BuffCarrier
{
    /// <summary>The oldest one of the same type.</summary>
    public AbilityBuffBase? GetSameBuff(AbilityBuffBase buff) => throw new NotImplementedException();

    public int GetSomeTypeBuffCount(List<EBuffUtilityType> utilities) => throw new NotImplementedException();

    public int AI_CountCertainTypeBuff(EBuffType type, EBuffUtilityType utilityType) => throw new NotImplementedException();

    public bool CheckHasThisBuff(EBuffType type) => throw new NotImplementedException();

    public bool CheckHasThisGodBuff(EGodType type) => throw new NotImplementedException();

    /// <returns>A buff id; -1 for none.</returns>
    public int GetThisGodBuffIndex(EGodType type) => throw new NotImplementedException();

    public int GetPossessedGodCount() => throw new NotImplementedException();
}
