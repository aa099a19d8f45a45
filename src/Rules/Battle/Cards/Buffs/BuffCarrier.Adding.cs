namespace ZarnGame;

public partial class BuffCarrier
{
    /// <summary>Only for the player's set-up: stores the buff immediately, without hooks.</summary>
    public void AddPlayerPassiveBuff(AbilityBuffBase buff) => Hold(GetNextCounter(), buff);

    /// <summary>Stores a buff immediately, under an id that this carrier or its twin in the other model has given.</summary>
    internal void Hold(int id, AbilityBuffBase buff)
    {
        counter.Pass(id);
        buffDictionary.Add(id, buff);
        buff.Init(this, id);
    }

    /// <summary>Adds a buff with no secret reacting to the caster; it replaces an older buff of its kind.</summary>
    public List<DisplayActionBase> AddBuff(AbilityBuffBase buff, BattleModel model) =>
        AddBuff(buff, model, casterIndex: int.MinValue, shouldExclusive: true);

    /// <param name="casterIndex">The player to whom an ally-god secret reacts; the buff has its own caster.</param>
    public List<DisplayActionBase> AddBuff(AbilityBuffBase buff, BattleModel model, int casterIndex, bool shouldExclusive)
    {
        var actions = new List<DisplayActionBase>();
        if (buff is GodBuffBase god && IsGodBlocked(god, model, casterIndex, actions)) return actions;

        buff = Prepare(buff);
        if (shouldExclusive && IsExclusive(buff))
        {
            var removals = RemoveSameBuff(buff, model);
            if (GetSameBuff(buff) is { } older) buff.TakeOver(older);
            actions.AddRange(removals);
        }
        Store(buff, model, actions);
        DisplayActionBase.Join(actions, OnAddBuff(buff, model));
        return actions;
    }

    /// <summary>The variant of the AI's simulations, which applies the actions at once.</summary>
    public List<DisplayActionBase> AddBuffAIUse(AbilityBuffBase buff, BattleModel model, bool shouldExclusive)
    {
        buff = Prepare(buff);
        var actions = new List<DisplayActionBase>();
        if (shouldExclusive && IsExclusive(buff)) actions.AddRange(RemoveSameBuff(buff, model));
        Store(buff, model, actions);
        return actions;
    }

    /// <summary>Notifies the carried buffs of the new one and lets them replace it.</summary>
    private AbilityBuffBase Prepare(AbilityBuffBase buff)
    {
        CheckAdvanceBuff(buff);
        if (buff.BuffType is EBuffType.TimeBomb or EBuffType.SpiritCard && CheckToReplaceBuff(buff, out var replacement)) return replacement;
        return buff;
    }

    private void Store(AbilityBuffBase buff, BattleModel model, List<DisplayActionBase> actions)
    {
        var id = GetNextCounter();
        // A spirit may act on its arrival, and the display finds it by its id.
        if (buff is GodBuffBase god)
        {
            god.Init(this, id);
            god.Arrive(ownerPlayer.playerIndex);
        }
        actions.Add(new AddBuffDA(ownerPlayer.playerIndex, id, buff, showAnimation: true));
        if (buff.OnAddThis(model, ownerPlayer.playerIndex) is { } own) actions.AddRange(own);
    }

    /// <summary>A bad god is absorbed by its target's own secret, a good one is taken away by an enemy's.</summary>
    private bool IsGodBlocked(GodBuffBase god, BattleModel model, int casterIndex, List<DisplayActionBase> actions)
    {
        List<BuffCarrier> guards = GodBuffBase.IsBadGod(god) ? [this]
            : GodBuffBase.IsGoodGod(god) ? model.getEnemyPlayer(ownerPlayer.playerIndex).ConvertAll(static enemy => enemy.buffCarrier)
            : [];
        foreach (var guard in guards)
        {
            if (!guard.CheckAllayBuffTakePlace(casterIndex, model, out var answer)) continue;
            actions.AddRange(answer);
            return true;
        }
        return false;
    }

    public void CheckAdvanceBuff(AbilityBuffBase buff)
    {
        foreach (var carried in Buffs) carried.AdvanceBuff(buff);
    }

    public bool CheckToReplaceBuff(AbilityBuffBase buff, out AbilityBuffBase replacement)
    {
        foreach (var carried in Buffs)
            if (carried.CheckToReplaceBuff(buff, out replacement)) return true;
        replacement = buff;
        return false;
    }

    public List<DisplayActionBase>? OnAddBuff(AbilityBuffBase newBuff, BattleModel model) =>
        Ask((newBuff, model), static (buff, at) => buff.OnAddOtherBuff(at.newBuff, at.model));
}
