namespace ZarnGame;

public partial class BuffCarrier
{
    /// <summary>The buffs that a new exclusive one displaces.</summary>
    public List<DisplayActionBase> RemoveSameBuff(AbilityBuffBase buff, BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> RemoveCertainTypeBuff(EBuffType type, List<EBuffUtilityType> utilities, BattleModel model) =>
        throw new NotImplementedException();

    public List<DisplayActionBase> RemoveUtilityTypeBuff(List<EBuffUtilityType> utilities, BattleModel model) =>
        throw new NotImplementedException();

    public List<DisplayActionBase> RemoveNewestForCertainUtilityTypeBuff(int count, List<EBuffUtilityType> utilities, BattleModel model) =>
        throw new NotImplementedException();

    /// <summary>A player died: his spirits leave this holder, and the holder himself loses every buff.</summary>
    public List<DisplayActionBase> RemoveAllGodBuffFromPlayer(BattleModel model, int playerIndex) => throw new NotImplementedException();

    /// <summary>For <see cref="RemoveBuffDA"/> only.</summary>
    public void RemoveBuff(int buffId) => buffDictionary.Remove(buffId);

    /// <summary>For simulations only: removes at once.</summary>
    public void AI_RemoveCertainTypeBuff(EBuffType type, EBuffUtilityType utilityType) => throw new NotImplementedException();
}
