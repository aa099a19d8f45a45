namespace ZarnGame;

// The battle's events, passed to every buff, oldest first; their actions are joined.
public partial class BuffCarrier
{
    /// <param name="context">The hook's arguments, passed in so that the lambda captures nothing.</param>
    private List<DisplayActionBase> Ask<T>(T context, Func<AbilityBuffBase, T, List<DisplayActionBase>?> hook)
    {
        var actions = new List<DisplayActionBase>();
        foreach (var buff in Buffs)
            if (hook(buff, context) is { } own) actions.AddRange(own);
        return actions;
    }

    public List<DisplayActionBase> OnTurnStart(BattleModel model)
    {
        var actions = new List<DisplayActionBase>();
        foreach (var buff in Buffs)
        {
            if (buff.OnTurnStart(model) is { } own) actions.AddRange(own);
            if (buff.buffSustainRule == EBuffSustainRule.TurnStart && buff.BuffType != EBuffType.SpiritCard)
                CountDown(buff, buff.RoundCount, model, actions);
        }
        return actions;
    }

    public List<DisplayActionBase> OnTurnEnd(BattleModel model)
    {
        var actions = new List<DisplayActionBase>();
        foreach (var buff in Buffs)
        {
            if (buff.OnTurnEnd(model) is { } own) actions.AddRange(own);
            if (buff.buffSustainRule == EBuffSustainRule.TurnEnd && buff.BuffType != EBuffType.SpiritCard)
                CountDown(buff, buff.RoundCount, model, actions);
        }
        return actions;
    }

    /// <summary>Spirits count down at their caster's turn end, not their holder's.</summary>
    public List<DisplayActionBase> GodBuffTurnCountDown(BattleModel model, int playerIndex)
    {
        var actions = new List<DisplayActionBase>();
        foreach (var buff in Buffs)
            if (IsSpiritOf(buff, playerIndex)) CountDown(buff, buff.RoundCount, model, actions);
        return actions;
    }

    internal bool HasSpiritOf(int casterIndex)
    {
        foreach (var buff in Buffs)
            if (IsSpiritOf(buff, casterIndex)) return true;
        return false;
    }

    private static bool IsSpiritOf(AbilityBuffBase buff, int casterIndex) =>
        buff is { buffSustainRule: EBuffSustainRule.TurnEnd, BuffType: EBuffType.SpiritCard } && buff.casterIndex == casterIndex;

    public List<DisplayActionBase> OnPlayerMoveThrough(BattleModel model)
    {
        var actions = new List<DisplayActionBase>();
        OnPlayerMoveThrough(model, actions);
        return actions;
    }

    internal void OnPlayerMoveThrough(BattleModel model, List<DisplayActionBase> actions)
    {
        foreach (var buff in Buffs)
        {
            if (buff is StepAbilityBuffBase { buffSustainRule: EBuffSustainRule.Step } stepBuff)
                CountDown(buff, stepBuff.stepCount, model, actions);
            if (buff.OnPlayerMoveThrough(model) is { } own) actions.AddRange(own);
        }
    }

    /// <summary>A buff ends when its count goes from 1 to 0; one that starts at 0 never expires.</summary>
    private void CountDown(AbilityBuffBase buff, int count, BattleModel model, List<DisplayActionBase> actions)
    {
        if (count == 1) actions.AddRange(buff.OnRemoveSelf(model));
        else actions.Add(new BuffTurnCountDownDA(ownerPlayer.playerIndex, buff.BuffId, buff));
    }

    public List<DisplayActionBase> OnOtherPlayerPassBy(BattleModel model, PlayerBase walkingPlayer) =>
        Ask((model, walkingPlayer), static (buff, at) => buff.OnOtherPlayerPassBy(at.model, at.walkingPlayer));

    public List<DisplayActionBase> OnStaySlot(MapSlotCoordinate coordinate, BattleModel model) => CheckAbleToTriggerGrid()
        ? Ask((ownerPlayer, coordinate, model), static (buff, at) => buff.OnStaySlot(at.ownerPlayer, at.coordinate, at.model))
        : [];

    public List<DisplayActionBase> ConvertDamageData(DamageData damage) =>
        Ask((damage, ownerPlayer), static (buff, at) => buff.ConvertDamageData(at.damage, at.ownerPlayer));

    public List<DisplayActionBase> OnTakeDamage(DamageData damage, BattleModel model) =>
        Ask((ownerPlayer, damage, model), static (buff, at) => buff.OnTakeDamage(at.ownerPlayer, at.damage, at.model));

    public List<DisplayActionBase> OnReceiveHeal(DamageData damage, BattleModel? model) =>
        Ask((ownerPlayer, damage, model), static (buff, at) => buff.OnReceiveHeal(at.ownerPlayer, at.damage, at.model));

    public List<DisplayActionBase> OnPlayerPreDeath(PlayerBase player, BattleModel model, DamageData damage) =>
        Ask((player, model, damage), static (buff, at) => buff.OnPlayerPreDeath(at.player, at.model, at.damage));

    public List<DisplayActionBase> OnGetMana(ModifyManaDA modifyManaData, BattleModel model) =>
        Ask((ownerPlayer, modifyManaData, model), static (buff, at) => buff.OnGetMana(at.ownerPlayer, at.modifyManaData, at.model));

    public List<DisplayActionBase> OnUseCard(UsingCardInput input, BattleModel model, bool isFromDeck) =>
        Ask((ownerPlayer, input, model, isFromDeck), static (buff, at) => buff.OnUseCard(at.ownerPlayer, at.input, at.model, at.isFromDeck));

    public List<DisplayActionBase> OnAnyPlayerUsingCard(UsingCardInput input, BattleModel model) =>
        Ask((input, model), static (buff, at) => buff.OnAnyPlayerUsingCard(at.input, at.model));

    public List<DisplayActionBase> OnDrawCardFromDeck(AbstractZarnCardBase card, BattleModel model) =>
        Ask((ownerPlayer, card, model), static (buff, at) => buff.OnDrawCardFromDeck(at.ownerPlayer, at.card, at.model));

    public List<DisplayActionBase> OnGetAdditionCard(AbstractZarnCardBase card, BattleModel model) =>
        Ask((ownerPlayer, card, model), static (buff, at) => buff.OnGetAdditionCard(at.ownerPlayer, at.card, at.model));

    public List<DisplayActionBase> OnDiscard(AbstractZarnCardBase card) =>
        Ask((ownerPlayer, card), static (buff, at) => buff.OnDiscard(at.ownerPlayer, at.card));

    public List<DisplayActionBase> OnPlayerDeath(PlayerBase player, BattleModel model) =>
        Ask((player, model), static (buff, at) => buff.OnPlayerDeath(at.player, at.model));
}
