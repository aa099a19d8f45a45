namespace ZarnGame.Battle;

// What a card reaches and what it hits.
public partial class QuibSlotController
{
    /// <summary>Where the caster may use the card: those slots are lit, and all others are dark.</summary>
    public void SetCastFunction_Kestrande_Distance(AbstractZarnCardBase card, UsingCardInput input)
    {
        if (ClientBattleControllerBase.Instance is not { } battle || CasterIn(battle, input) is not { currentSlot: { } from }) return;
        foreach (var slot in battle.runtimeModel.mapData.GetAllSlots())
        {
            var isAllowed = CheckCanUseOnThisSlot(card, battle, slot.x, slot.y);
            var step = Math.Max(Math.Abs(slot.x - from.x), Math.Abs(slot.y - from.y));
            SetOneSlot(slot.x, slot.y, isAllowed ? EQuibSlotColor.Blue : EQuibSlotColor.Black, false, step);
        }
    }

    /// <summary>What it hits around its target.</summary>
    public void SetCastFunction_Kestrande_AOE(AbstractZarnCardBase card, UsingCardInput input)
    {
        if (ClientBattleControllerBase.Instance is not { } battle || CasterIn(battle, input) is null) return;
        var (area, target) = (card.GetArea(), input.targetSlot);
        switch (area.rule)
        {
            case EDistanceRule.RectangleDistance or EDistanceRule.Cross or EDistanceRule.Diamond:
                MarkHit(battle, target, area, HitsOf(card, input));
                break;
            default:
                var isRow = IsRow(area.rule);
                var slots = card.GetMarkedSlots(battle.runtimeModel, input);
                for (var i = 0; i < slots.Count; i++)
                {
                    SetOneSlot(slots[i].x, slots[i].y, EQuibSlotColor.Red, slots[i].x == target.x && slots[i].y == target.y, isRow ? i : 0);
                }
                break;
        }
    }

    /// <summary>The slots that a card would hit with this input.</summary>
    public static List<MapSlotCoordinate> HitsOf(AbstractZarnCardBase card, UsingCardInput input) =>
        ClientBattleControllerBase.Instance is { } battle && CasterIn(battle, input) is not null
            ? card.GetMarkedSlots(battle.runtimeModel, input).ConvertAll(static slot => slot.GetCoordinate())
            : [];

    /// <summary>Hits are red, and the rest of the area is grey. A diamond rings all hits, other shapes only their middle.</summary>
    private void MarkHit(ClientBattleControllerBase battle, MapSlotCoordinate middle, DistanceStruct area, List<MapSlotCoordinate> hits)
    {
        foreach (var (cell, step) in CellsAround(middle, area))
        {
            if (!HasGround(battle, cell)) continue;
            var isHit = hits.Contains(cell);
            var isChosen = area.rule == EDistanceRule.Diamond ? isHit : cell == middle;
            SetOneSlot(cell.x, cell.y, isHit ? EQuibSlotColor.Red : EQuibSlotColor.Grey, isChosen, step);
        }
    }

    /// <summary>Checks the slot with the input chosen so far.</summary>
    public bool CheckCanUseOnThisSlot(AbstractZarnCardBase card, BattleController controller, int x, int y)
    {
        if (!GameDefinitions.Instance.QUIB_SLOT_ONLY_SET_CAN_USE_SLOT_TO_BLUE || !OverlapUIManager.Instance.IsPanelExist<BattleInputPanel1>()) return true;
        if (OverlapUIManager.Instance.GetPanel<BattleInputPanel1>().bottomArea.usingCardInput is not { } input) return true;
        var there = input.Clone();
        there.targetSlot = new(x, y);
        return card.IsGoodAim(controller, there);
    }

    private static PlayerBase? CasterIn(ClientBattleControllerBase battle, UsingCardInput input) => battle.runtimeModel.getPlayer(input.casterIndex);

    /// <summary>Beside the board there is nothing to mark.</summary>
    private static bool HasGround(ClientBattleControllerBase battle, MapSlotCoordinate cell) =>
        battle.runtimeModel.mapData is var map && cell.x >= 0 && cell.y >= 0 && cell.x < map.xSize && cell.y < map.ySize;

    /// <summary>Slots one behind the other: their marks light up in this order.</summary>
    private static bool IsRow(EDistanceRule rule) => rule is EDistanceRule.FrontAndRear or EDistanceRule.Front or EDistanceRule.Rear;

    private static IEnumerable<(MapSlotCoordinate Cell, int Step)> CellsAround(MapSlotCoordinate middle, DistanceStruct distance)
    {
        for (var x = -distance.range; x <= distance.range; x++)
        {
            for (var y = -distance.range; y <= distance.range; y++)
            {
                var (wide, tall) = (Math.Abs(x), Math.Abs(y));
                var isIn = distance.rule switch
                {
                    EDistanceRule.Cross => x == 0 || y == 0,
                    EDistanceRule.Diamond => wide + tall <= distance.range,
                    _ => true,
                };
                if (isIn) yield return (new(middle.x + x, middle.y + y), distance.rule == EDistanceRule.Diamond ? wide + tall : Math.Max(wide, tall));
            }
        }
    }
}
