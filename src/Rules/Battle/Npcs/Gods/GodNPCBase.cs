using System.Globalization;

namespace ZarnGame;

/// <summary>A god on the board. When a player stops on it, it leaves the board and its spirit possesses that player.</summary>
public abstract class GodNPCBase : NPCBase
{
    /// <summary>The rank of its kind.</summary>
    public int priorityIndex;
    /// <summary>Its level row holds the god's numbers.</summary>
    public AbstractZarnCardBase card;
    public EGodType godType;

    /// <summary>A god of the map.</summary>
    protected GodNPCBase(EGodType godType, int cardId, int cardLevel, int priorityIndex)
        : this(godType, CardDataParser.Instance.MakeCard(cardId), GameDefinitions.Instance.GOD_EXIST_COUNT, priorityIndex) =>
        card.initWithLevel(cardLevel);

    protected GodNPCBase(EGodType godType, AbstractZarnCardBase card, int aliveTurns, int priorityIndex)
    {
        this.godType = godType;
        this.card = card;
        this.aliveTurns = aliveTurns;
        this.priorityIndex = priorityIndex;
    }

    public override ENPCType npcType => ENPCType.God;

    /// <summary>Counts the rounds; in the last one the god leaves.</summary>
    public override List<DisplayActionBase>? OnTurnStart(MapGridSlot currentSlot, BattleModel model, int ownerPlayerId)
    {
        var left = ownerPlayerId < 0 ? aliveTurns - 1 : aliveTurns;
        return left < 1 ? OnNPCExplosion(currentSlot, model) : base.OnTurnStart(currentSlot, model, ownerPlayerId);
    }

    public override List<DisplayActionBase>? OnPlayerStayTriggerNPC(PlayerBase player, BattleModel model) =>
        [.. OnNPCClear(player.currentSlot!, model) ?? [], .. Possess(player, model, isPositive: true)];

    /// <param name="isPositive">Whether the player walked onto the god.</param>
    public virtual List<DisplayActionBase> Possess(PlayerBase player, BattleModel model, bool isPositive)
    {
        CheckCardLegal();
        var banner = card.cardBaseExcel!.id.ToString(CultureInfo.InvariantCulture);
        return
        [
            new CutInDA(ECutInType.God, banner, player.playerIndex, player.playerIndex, card.cardLevelExcel!.cardLevel, 0),
            new TriggerNPCDA(player.playerIndex, this, isPositive),
            .. ((GodCardBase)card).Possess(player, GetSpiritCaster(player, model), model),
            new PerformanceDA(
                player.characterCard.cardBaseExcel!.id, player.playerIndex,
                godType > 0 ? CharacterEvent.GodGood : CharacterEvent.GodBad, effectName: null),
        ];
    }

    /// <summary>For a card that calls the god to a player.</summary>
    public List<DisplayActionBase> ApplyPossess(PlayerBase player, BattleModel model, bool isPositive) => Possess(player, model, isPositive);

    protected virtual int GetSpiritCaster(PlayerBase player, BattleModel model) => player.playerIndex;

    /// <summary>The trigger in a simulation: writes the spirit straight into the model.</summary>
    public virtual void PreExecuteWhenTrigger(BattleModel model, int stepperIndex)
    {
        CheckCardLegal();
        var carrier = model.players[stepperIndex].buffCarrier;
        var spirit = MakeSimulatedSpirit(model.currentPlayerIndex);
        var held = carrier.GetThisGodBuffIndex(godType);
        spirit.Init(carrier, held < 0 ? carrier.GetNextCounter() : held);
        carrier.buffDictionary[spirit.BuffId] = spirit;
    }

    protected virtual GodBuffBase MakeSimulatedSpirit(int casterIndex) => ((GodCardBase)card).MakeSpirit(casterIndex);

    /// <summary>A card that has no level yet takes its lowest.</summary>
    public void CheckCardLegal() =>
        card.cardLevelExcel ??= CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(card.cardBaseExcel!.id);

    /// <summary>Each board's god has a card of its own.</summary>
    public override NPCBase Clone()
    {
        var copy = (GodNPCBase)base.Clone();
        copy.card = card.Clone();
        return copy;
    }

    /// <param name="template">A text, or the id of the spirit whose text is shown.</param>
    public override string GetRealDesc(string template)
    {
        CheckCardLegal();
        var text = BuffExcelManager.Instance.GetDataByID(template)?.buffDesc ?? template;
        return string.Format(text, [.. GetShownNumbers(card.cardLevelExcel!)]);
    }

    protected virtual List<object> GetShownNumbers(CardLevelExcelEntity row) => [row.param2];
}
