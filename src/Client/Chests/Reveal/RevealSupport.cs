using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>What the stages of <see cref="GetRewardPanel"/> share.</summary>
internal static class RevealSupport
{
    private static readonly Vector2 Cell = new(290, 490);

    public static string TextOf(string id, params object[] values) => string.Format(Localizer.GetLocalization("UIGetRewardPanel", id), values);

    /// <summary>Shows a state's pose within this call.</summary>
    public static void JumpTo(this Animator animator, string state)
    {
        animator.Play(state);
        animator.Update(0);
    }

    /// <summary>Switches a stage on, and resets its animator and routines if it was on already.</summary>
    public static void Restart(this Component stage)
    {
        stage.Object.Active = false;
        stage.Object.Active = true;
    }

    /// <summary>The player's record of a card as it was before the reveal, or a new one without pieces.</summary>
    public static CardDBEntity RecordOf(int cardId)
    {
        if (Player.playerCard?.GetValueOrDefault(cardId) is not { } record)
            return new CardDBEntity { CardID = cardId, CardLevel = NewCardController.LowestLevelOf(cardId) };
        if (GetRewardPanel.PiecesApplied(cardId) is not (> 0 and var applied)) return record;
        record = record.Clone();
        record.CardPiece = Math.Max(0, record.CardPiece - applied);
        return record;
    }

    /// <summary>An entry as the reward that it shows: its currency, or the card at a position of its list.</summary>
    public static SingleFinalRewardData RewardAt(this SingleChestEssentialReward entry, int position = 0) => new()
    {
        rewardType = FinalRewardFunction.GetFinalRewardType(entry.rewardData!.TypeOfReward),
        intParam = entry.CardIds().ElementAtOrDefault(position),
        quantity = entry.rewardData.NumberOfData,
    };

    /// <summary>Lays small cards out in centred rows, as large as the place allows, and lets them pop in one after another.</summary>
    public static void Arrange(RectTransform place, IReadOnlyList<GetReward_FinalSingle_Pre> cards)
    {
        if (cards.Count == 0) return;
        var rows = (int)Math.Ceiling(Math.Sqrt(cards.Count / 6.0));
        var columns = (cards.Count + rows - 1) / rows;
        var scale = Math.Min(1.05f, Math.Min(place.Width / (columns * Cell.X), place.Height / (rows * Cell.Y)));
        for (var i = 0; i < cards.Count; i++)
        {
            var (row, column) = Math.DivRem(i, columns);
            var inRow = Math.Min(columns, cards.Count - row * columns);
            var card = cards[i].Object.Rect;
            card.AnchoredPosition = new Vector2(column - (inRow - 1) / 2f, (rows - 1) / 2f - row) * Cell * scale;
            card.LocalScale = Vector3.Zero;
            card.TweenScale(scale, .3f).SetEase(Ease.BackOut).SetDelay(.05f * i);
        }
    }
}
