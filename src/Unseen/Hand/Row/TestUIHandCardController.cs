/*
 * Drives the shared hand controller without a battle's hand behind it. At the start a routine sets
 * up the UI and adds the sample cards, then turns back and forth between two states, one change
 * for each call of Switch. The other public methods pass single changes on to the controller and
 * return without waiting for them.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Unseen;

using static UIHandCardController;

/// <summary>Fills the row of cards with four fixed ones, and switches between the own turn and idle with a button.</summary>
[NeedsRect]
public class TestUIHandCardController : Component
{
    private const int BoxingBell = 201;
    private const int LoadedDie = 203;
    private const int Cooldown = 5;

    [NotCopied] private bool _isSwitch;

    public void AddCardInfo(CardInfo info) => Instance.AddCardInfo(info).Forget();

    public void RemoveCard(Guid serialId) => Instance.RemoveCard(serialId).Forget();

    public void SetNextCard(int cardId) => Instance.SetNextCard(cardId).Forget();

    /// <summary>
    /// Only sets a flag that the routine reads in a later frame, so several calls before that count
    /// as one. A call during the filling is kept and ends the first own turn almost at once.
    /// </summary>
    public void Switch() => _isSwitch = true;

    public static List<CardInfo> TestCardList()
    {
        var player = SamplePlayers.At(0);
        // Nothing of the cooldown has passed: the ring's fill is 1 - 5/5 = 0.
        var skill = new PlayerSkillCardInfo { RemainCount = Cooldown, TotalCount = Cooldown };
        return
        [
            Fill(new CardInfoBattle(), Make(BoxingBell), UICardConfirmCommand.Create(), isUsable: true),
            Fill(new CardInfoBattle(), Make(LoadedDie), Dice(), isUsable: true),
            Fill(new CardInfoBattle(), Make(LoadedDie), Dice(), isUsable: false),
            Fill(skill, player.activeSkillCard, Dice(), isUsable: false),
        ];

        // Makes a new command for each card, since Fill writes the card's name into it and a
        // shared one would keep only the last name.
        UICardDiceCommand Dice() => new() { UseableNumbers = [1, 2, 3, 4, 5, 6], AvaliblePlayers = { player, SamplePlayers.At(1) } };

        CardInfo Fill(CardInfoBattle info, AbstractZarnCardBase card, UICardConfirmCommand command, bool isUsable)
        {
            command.CardName = card.cardBaseExcel!.cardName;
            info.CardId = card.cardBaseExcel.id;
            // Needs a card whose level data is set. Make sees to that for the cards built here,
            // while the skill has to bring its own.
            info.CardLevel = card.cardLevelExcel!.cardLevel;
            info.Card = card;
            info.Player = player;
            info.CardCommand = command;
            info.IsCanUse = isUsable;
            return info;
        }
    }

    protected override void OnStarted() => StartRoutine(FillAndSwitch());

    private static AbstractZarnCardBase Make(int cardId)
    {
        var card = CardDataParser.Instance.MakeCard(cardId);
        card.cardLevelExcel = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(cardId);
        return card;
    }

    private IEnumerator FillAndSwitch()
    {
        var filling = Task.WhenAll(Instance.InitUI(), Instance.AddCardInfos(TestCardList()));
        // The loop below only checks for completion, which a failed task reaches as well, so the
        // states start to alternate even if the filling failed.
        filling.Forget();
        while (!filling.IsCompleted) yield return null;
        // Has no end of its own. The first round is the own turn, the second idle, and so on.
        for (var isOwnTurn = true; ; isOwnTurn = !isOwnTurn)
        {
            Instance.SetState(isOwnTurn ? HandCardFlowState.Self : HandCardFlowState.Idle);
            while (!_isSwitch) yield return null;
            // Cleared after the wait, so that the next state lasts until Switch is called again.
            _isSwitch = false;
        }
    }
}
