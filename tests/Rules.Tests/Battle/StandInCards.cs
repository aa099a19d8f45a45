using System.Reflection;

namespace ZarnGame;

/// <summary>
/// Simple cards and skills for the rows of the card table whose own classes don't exist yet, so that whole battles can
/// be played meanwhile. Where a class exists, it plays.
/// </summary>
static class StandInCards
{
    static readonly Lazy<bool> s_filled = new(Fill);

    public static void FillIn() => _ = s_filled.Value;

    static bool Fill()
    {
        var field = typeof(CardDataParser).GetField("cardTable", BindingFlags.Instance | BindingFlags.NonPublic)!;
        // A new table takes the old one's place: other tests may be reading it.
        var cards = new Dictionary<string, AbstractZarnCardBase>((Dictionary<string, AbstractZarnCardBase>)field.GetValue(CardDataParser.Instance)!);
        foreach (var row in BaseCardExcelManager.Instance.GetList())
            cards.TryAdd(row.cardFunctionID, row.cardType == ECardType.ActiveSkill ? new Strike() : row.id % 3 == 0 ? new About() : new Blow());
        field.SetValue(CardDataParser.Instance, cards);
        return true;
    }

    static ReceiveDamageDA Hit(UsingCardInput input, EDamageSourceType source) =>
        new(input.targetPlayerIndex, new DamageData(source) { originValue = 150, casterIndex = input.casterIndex });

    sealed class Blow : AbstractZarnCardBase
    {
        public override List<DisplayActionBase> useThisCard(BattleController controller, UsingCardInput input) =>
            [.. base.useThisCard(controller, input), Hit(input, EDamageSourceType.UseCard)];
    }

    /// <summary>Turns a player; it asks before the rest of its actions is enqueued.</summary>
    sealed class About : AbstractZarnCardBase
    {
        public override List<DisplayActionBase> useThisCard(BattleController controller, UsingCardInput input)
        {
            var actions = base.useThisCard(controller, input);
            if (controller.dataModel.players[input.targetPlayerIndex].currentSlot is { } slot)
                controller.EnqueueDisplayAction(
                    new SelectDirectionDA(input.casterIndex, input.targetPlayerIndex, [.. slot.neighborSlot.Keys]));
            return actions;
        }
    }

    sealed class Strike : CharacterActiveSkillCardBase
    {
        public override List<DisplayActionBase>? UseActiveSkill(BattleController controller, UsingCardInput input) =>
            base.UseActiveSkill(controller, input) is { } actions ? [.. actions, Hit(input, EDamageSourceType.CharacterSkill)] : null;
    }
}
