using Engine;

namespace ZarnGame.Client;

/// <summary>A card of the player's collection: its face with the level and the piece bar. Every part is optional.</summary>
public class CardInfoDisplayInDeckPanel : CardInfoDisplayOutOfBattle
{
    public SceneObject? levelBanner;
    public Text? levelText;
    public PieceProgressBarPanel? progressBar;
    public SceneObject? nameBanner;
    public Text? nameText;
    public SceneObject? manaGO;
    public SceneObject? rangeGO;

    /// <summary>A card that the player doesn't own is shown at its lowest level.</summary>
    /// <param name="faceLevel">Another level for the face; the bar stays that of the card's own level.</param>
    public Task SetUpValueAndProgressBar(NewCardController card, int? faceLevel = null)
    {
        var id = card.cardExcel.id;
        var info = new CardInfo { CardId = id, CardLevel = faceLevel ?? card.cardLevelExcel?.cardLevel ?? NewCardController.LowestLevelOf(id) };

        // Written before the pictures are awaited, so that an older set-up can't overwrite a newer one.
        SetNameAndLevel(info);
        SetBar(card);
        return SetUpDisplay(info);
    }

    public void SetNameAndLevel(CardInfo info)
    {
        if (nameText != null) nameText.Content = info.CardEntity?.cardName ?? "";
        LevelDecoration.ShowLevel(levelText, info.CardLevel);
    }

    public void SetBgAndIconToGray(bool toGray)
    {
        foreach (var image in (ReadOnlySpan<Image?>)[_background, _icon, _rariryIcon])
        {
            if (image != null) image.Material = CardLooks.Tone(toGray);
        }
    }

    public void ShowLevelBanner(bool show) => CardLooks.Show(levelBanner, show);

    public void ShowName(bool show) => CardLooks.Show(nameBanner, show);

    public void ShowProgress(bool show) => CardLooks.Show(progressBar, show);

    public void ShowCost(bool show) => CardLooks.Show(manaGO, show);

    public void ShowRange(bool show) => CardLooks.Show(rangeGO, show);

    private void SetBar(NewCardController card)
    {
        if (progressBar == null) return;
        if (card.cardLevelUpExcel is { } cost) progressBar.UpdateBar(card.cardInfo.CardPiece, cost.requireCardPiece, card.cardNextLevelExcel != null);
        else progressBar.UpdateMaxBar();
    }
}
