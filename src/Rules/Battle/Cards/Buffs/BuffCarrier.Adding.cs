namespace ZarnGame;

public partial class BuffCarrier
{
    /// <summary>At the player's set-up only: stores the buff at once, without hooks.</summary>
    public void AddPlayerPassiveBuff(AbilityBuffBase buff) => throw new NotImplementedException();

    /// <param name="casterIndex">Whom an ally-god secret answers; the buff has its own caster.</param>
    public List<DisplayActionBase> AddBuff(AbilityBuffBase buff, BattleModel model, int casterIndex, bool shouldExclusive) =>
        throw new NotImplementedException();

    /// <summary>The variant of the AI's simulations, which applies the actions at once.</summary>
    public List<DisplayActionBase> AddBuffAIUse(AbilityBuffBase buff, BattleModel model, bool shouldExclusive) =>
        throw new NotImplementedException();

    /// <summary>Uses up the first ally-god secret.</summary>
    public bool CheckAllayBuffTakePlace(int casterIndex, BattleModel model, out List<DisplayActionBase> actions) =>
        throw new NotImplementedException();

    public void CheckAdvanceBuff(AbilityBuffBase buff) => throw new NotImplementedException();

    public bool CheckToReplaceBuff(AbilityBuffBase buff, out AbilityBuffBase replacement) => throw new NotImplementedException();

    public List<DisplayActionBase> OnAddBuff(AbilityBuffBase newBuff, BattleModel model) => throw new NotImplementedException();
}
