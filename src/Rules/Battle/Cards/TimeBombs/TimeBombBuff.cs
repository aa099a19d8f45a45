namespace ZarnGame;

/// <summary>Counts down with its holder's steps, jumps to an enemy the holder meets, and explodes when its steps run out.</summary>
public partial class TimeBombBuff : StepAbilityBuffBase
{
    private const int CardWithEffect = 1131001;

    protected int bombDamage;
    protected DistanceStruct areaDistanceStruct;
    /// <summary>The card that it came from; 0 when none is given.</summary>
    protected int cardID;

    /// <summary>A bomb with the numbers of the card's level.</summary>
    public TimeBombBuff(AbstractZarnCardBase card, int casterIndex)
        : this((int)card.cardLevelExcel!.param1, (int)card.cardLevelExcel.param2, casterIndex, card.GetArea(), cardID: 0) { }

    public TimeBombBuff(int stepCount, int bombDamage, int casterIndex, DistanceStruct area, int cardID) : base(stepCount)
    {
        this.bombDamage = bombDamage;
        this.casterIndex = casterIndex;
        areaDistanceStruct = area;
        this.cardID = cardID;
        buffType = EBuffType.TimeBomb;
        mBuffSustainRule = EBuffSustainRule.Step;
        utilityType = EBuffUtilityType.NegativeEquip;
    }

    private PlayerBase Holder => buffCarrier.ownerPlayer;

    public DamageData GetDamageData(int casterIndex) =>
        new(EDamageSourceType.TimeBomb) { damageType = EDamageType.NormalDamage, originValue = bombDamage, casterIndex = casterIndex };

    // The carrier counts the step after this.
    public override List<DisplayActionBase>? OnPlayerMoveThrough(BattleModel model)
    {
        if (stepCount < 1) return [];
        if (stepCount == 1) return BombExplodeDA(model);
        var met = model.alivePlayers.Find(player => !player.IsAllyOf(Holder) && player.StandsWith(Holder));
        return met == null ? [] : CheckDeliverBombDA(model, activelyPassed: true, met);
    }

    public override List<DisplayActionBase>? OnOtherPlayerPassBy(BattleModel model, PlayerBase walkingPlayer) =>
        walkingPlayer.IsAllyOf(Holder) ? [] : CheckDeliverBombDA(model, activelyPassed: false, walkingPlayer);

    /// <param name="activelyPassed">True if the holder's own step caused the meeting; that step counts down.</param>
    public virtual List<DisplayActionBase> CheckDeliverBombDA(BattleModel model, bool activelyPassed, PlayerBase player)
    {
        var passed = (TimeBombBuff)Clone();
        if (activelyPassed) passed.stepCount--;
        return [.. player.buffCarrier.AddBuff(passed, model, player.playerIndex, shouldExclusive: false), .. OnRemoveSelf(model)];
    }

    /// <summary>Converts the bomb for the princess's passive.</summary>
    public PrincessYlvane_TimeBombBuff TransferToPY_TimeBombBuff() => new(stepCount, bombDamage, casterIndex, areaDistanceStruct);

    public List<DisplayActionBase> BombExplodeDA(BattleModel model)
    {
        var slot = Holder.currentSlot!;
        return
        [
            .. cardID == CardWithEffect ? [new PerformanceDA("TimeBomb", Holder.playerIndex, withTrigger: false)] : Array.Empty<DisplayActionBase>(),
            new TriggerBuffDA(Holder.playerIndex, this, cardID, isPositive: true),
            // The walk ends here.
            new ModifyStepDA(Holder.playerIndex, 0, offsetOrSet: false),
            new Bomb_GroupDA(slot.x, slot.y, ExplosionComputer.getExplosionDAList(
                model, slot, EDirection.Middle, areaDistanceStruct, GetDamageData(casterIndex), TriggerEvent.SmallBoom, casterIndex, isDirectDamage: false)),
            .. ExplodeNPCsAround(slot, model),
        ];
    }

    /// <summary>Sets off the NPCs of the area but the one on the slot itself.</summary>
    protected List<DisplayActionBase> ExplodeNPCsAround(MapGridSlot slot, BattleModel model) =>
        [.. MapDistanceComputer.GetAllowPosition(model.mapData, slot.GetCoordinate(), EDirection.Middle, areaDistanceStruct)
            .Where(reached => reached != slot && reached.slotNPC is { hasRemoved: false })
            .SelectMany(reached => reached.slotNPC!.OnNPCExplosion(reached, model) ?? [])];

    /// <summary>A bomb with no steps left explodes at the turn end.</summary>
    public override List<DisplayActionBase>? OnTurnEnd(BattleModel battleModel) => stepCount > 0 || hasRemoved
        ? []
        : [.. Holder.currentSlot?.slotNPC?.OnNPCExplosion(Holder.currentSlot, battleModel) ?? [], .. OnRemoveSelf(battleModel)];

    /// <summary>Resets the countdown and raises the damage.</summary>
    public override void ModifySelf(List<float> value)
    {
        if (value is not [var steps, var more, ..]) return;
        stepCount = (int)steps;
        bombDamage += (int)more;
    }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel)
    {
        var damage = GetDamageData(casterIndex);
        if (player != null) damage.receiverIndex = player.playerIndex;
        return RowText(stepCount, BuffDescDisplayer.ShownValue(damage, dataModel));
    }

    public override string ToString() => $"Buff = {name}, ID = {buffId}, turn count = {stepCount}, Type = {buffType}";
}
