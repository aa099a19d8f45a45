/*
 * Brings a card to its final state by one of two routes. Normally the clip calls FadeInFinish, and
 * the amount text reports through its callback once it is in place; QuickToDesirePlace jumps there
 * directly. Both end in TextAnimFinsh_FadeProgress, which notifies the owner and then starts the
 * bar.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Reveals one entry of a chest with its amount, name and piece bar.</summary>
public class GetReward_SingleFinalPanel : GetReward_CardStage
{
    [Part] public SceneObject fortuneNotation = null!;
    [NotCopied] public Action? actionWhenTextToDesirePoint;
    [NotCopied] private ChestFunctionalType chestFunctionalType;

    public void Init(SingleChestEssentialReward singleReward, ChestFunctionalType chestFunctionalType)
    {
        this.chestFunctionalType = chestFunctionalType;
        fortuneNotation.Active = false;
        AmountText.callBack = TextAnimFinsh_FadeProgress;
        FadeIn(singleReward.RewardAt(), captionCurrency: false);
    }

    public override void FadeInFinish() => ShowTexts(atOnce: false);

    /// <summary>Cuts the animation short.</summary>
    public void QuickToDesirePlace()
    {
        anim.JumpTo("Shown");
        // Covers a card that hasn't turned over yet; for one that has, isFaceUp makes this do
        // nothing.
        TurnOver();
        ShowTexts(atOnce: true);
        // Called by hand because InitQuick shows the amount without its callback.
        TextAnimFinsh_FadeProgress();
    }

    private bool IsFortuneCard(int cardId) =>
        chestFunctionalType == ChestFunctionalType.Fortune && ClientDataController.Instance.fromServerData.lastFortuneCards?.Contains(cardId) == true;

    private void ShowTexts(bool atOnce)
    {
        ShowAmount(atOnce);
        ShowNames(atOnce);
        fortuneNotation.Active = face.cardData is { } card && IsFortuneCard(card.id);
    }

    private void TextAnimFinsh_FadeProgress()
    {
        actionWhenTextToDesirePoint?.Invoke();
        ShowProgress();
    }
}
