/*
 * Answers whatever a battle asks of a player with random input and leaves it to the rules to
 * refuse what is illegal. On its turn it tries a few random actions and rolls the dice if none is
 * accepted; other questions get a random answer, some with a plain refusal to fall back on.
 * Answers without a further fallback go through Expect, which throws. The choices come from the
 * SeededRandom handed in, which RandomBattle shares among its seats, so adding, dropping or
 * reordering a draw changes what a seed plays.
 */
namespace ZarnGame;

/// <summary>Plays at random whatever the rules allow: cards, the skill, sales, draws, and every answer.</summary>
public sealed class RandomSeat(SeededRandom random) : BattleInputExecutorBase
{
    private const int Attempts = 6;

    /// <summary>Whether this seat occasionally concedes.</summary>
    public bool Concedes { get; init; } = true;

    /// <summary>
    /// Looked up by index in the data model on each use, so that choices rest on that model's hands
    /// and skill.
    /// </summary>
    private PlayerBase Self => controller.dataModel.players[ownPlayer.playerIndex];

    public override void WaitingAction()
    {
        base.WaitingAction();
        // Concedes is tested first, so a seat that never concedes makes no draw here.
        if (Concedes && random.Next(400) == 0 && Concede(Self.playerIndex, EConcedeAction.WantToConcede).IsGeneralSuccsess()) return;
        // Each attempt goes ahead with a chance of 3 in 4, so a quarter of the turns go straight
        // to the dice. One accepted action ends the call.
        for (var i = 0; i < Attempts && random.Next(4) != 0; i++)
            if (TryToAct().IsGeneralSuccsess()) return;
        Expect(RollDice());
    }

    private GameOPResultCode TryToAct()
    {
        // Cases are tried from the top, and a failed guard passes the number on. 5 to 8 use the
        // slot deck's first card, or a hand card if there is none; 9 to 15 use a hand card. A 1
        // with an empty hand also ends up at the slot deck's first card.
        switch (random.Next(16))
        {
            case 0: return BuyCardFromDeck();
            case 1 when Self.cardControl.hands.Count > 0: return SellCardFromHands(Pick(Self.cardControl.hands.Keys), false);
            case 2 or 3 or 4: return UseActiveSkill(Aim(new UsingCardInput { isFromDeck = true, cardId = Self.activeSkillCard.cardBaseExcel?.id ?? 0 }));
            case < 9 when Self.GetSlotDeckFirstCard() is { } top:
                return UseCard(Aim(new UsingCardInput { controlIndex = top.controlIndex, cardId = top.cardBaseExcel!.id }));
            // Hand cards are sent with isFromDeck set, the slot deck's first card without it.
            case > 4 when Self.cardControl.hands.Count > 0:
                var card = Pick(Self.cardControl.hands.Values);
                return UseCard(Aim(new UsingCardInput { isFromDeck = true, controlIndex = card.controlIndex, cardId = card.cardBaseExcel!.id }));
            default: return GameOPResultCode.NotExcute;
        }
    }

    private UsingCardInput Aim(UsingCardInput input) => Aim(input, controller.dataModel, Self.playerIndex, random);

    /// <summary>Aims at a random target; the card's own check decides whether it is legal.</summary>
    public static UsingCardInput Aim(UsingCardInput input, BattleModel model, int casterIndex, SeededRandom random)
    {
        // Drawn from all players, so the caster can be its own target.
        var target = model.players[random.Next(model.players.Count)];
        var slots = model.mapData.Slots;
        input.casterIndex = casterIndex;
        input.targetPlayerIndex = target.playerIndex;
        // Half of the time the target's own slot, otherwise any slot of the map. A target without
        // a current slot also gets any slot.
        input.targetSlot = (random.Next(2) == 0 && target.currentSlot is { } slot ? slot : slots[random.Next(slots.Length)]).GetCoordinate();
        input.otherParam1 = random.Next(7);
        input.otherParam2 = random.Next(7);
        return input;
    }

    public override void WaitingDirectionInput(PlayerBase targetPlayer, List<EDirection> directions)
    {
        base.WaitingDirectionInput(targetPlayer, directions);
        Expect(chooseDirectionPlayerInput(Pick(directions)));
    }

    public override void WaitingBuildWonder(PlayerBase targetPlayer, SelectBuildWonderDA question)
    {
        base.WaitingBuildWonder(targetPlayer, question);
        // Builds in 3 of 4 cases if a type is allowed, asking for one level more: from level 1 it
        // asks for 2. If that is refused, the Empty type at the unchanged level declines.
        var wants = question.allowWonderType.Count > 0 && random.Next(4) != 0;
        if (wants && buildWonder(question.targetWonderIndex, Pick(question.allowWonderType), question.originLevel + 1).IsGeneralSuccsess()) return;
        Expect(buildWonder(question.targetWonderIndex, EWonderType.Empty, question.originLevel));
    }

    public override void WaitingDiscard(PlayerBase targetPlayer, SelectDiscardDA question)
    {
        base.WaitingDiscard(targetPlayer, question);
        Expect(Discard(Pick(Self.cardControl.hands.Keys), false));
    }

    public override void WaitingBuyIngredient(PlayerBase targetPlayer, SelectBuyIngredientDA question)
    {
        base.WaitingBuyIngredient(targetPlayer, question);
        // A refused purchase falls through to the same answer with false, which declines and must
        // be accepted.
        var buys = random.Next(2) == 0;
        if (buys && BuyIngredient(question.ingredientName, question.accquireAmount, question.requireMana, true).IsGeneralSuccsess()) return;
        Expect(BuyIngredient(question.ingredientName, question.accquireAmount, question.requireMana, false));
    }

    public override void WaitingChooseBless(PlayerBase targetPlayer, StartGame_BlessSelection_DA question)
    {
        base.WaitingChooseBless(targetPlayer, question);
        // A player without an entry gets an empty list, and then answers with the name of the
        // empty blessing.
        var offered = controller.battleSetting.startRule.byPlayersParams.GetValueOrDefault(ownPlayer.playerIndex, []);
        Expect(ChooseBless(offered.Count == 0 ? GameDefinitions.Instance.EMPTY_BLESS_NAME : Pick(offered)));
    }

    /// <summary>
    /// The list must hold something, as no index into an empty one is valid.
    /// </summary>
    private T Pick<T>(IList<T> choices) => choices[random.Next(choices.Count)];

    private static void Expect(GameOPResultCode result)
    {
        if (!result.IsGeneralSuccsess()) throw new InvalidOperationException($"An answer that must be possible was refused: {result}");
    }
}
