using Engine;

namespace ZarnGame.Client;

/// <summary>What is special about a chest: its rule, and the cards that it features.</summary>
public class BuyingChestDescriptionPanel : Component
{
    [Part] private Text title = null!;
    [Part] private Text description1 = null!;
    [Part] private Text description2 = null!;
    [Part] private FortuneCardsSubPanel fortuneCardsPanel = null!;
    [Part] private RectTransform infoTransform = null!;

    [NotCopied] private string infoText = "";

    /// <param name="offer">The terms of a timed offer; they replace the chest's description.</param>
    public void SetData(ChestInfoExcelEntity chestInfo, string? offer)
    {
        var texts = ChestDescriptionExcelManager.Instance.GetDataByID(chestInfo.chestType);
        var hasCards = fortuneCardsPanel.SetData(chestInfo);
        title.Content = chestInfo.GetDescriptionTitle();
        // The cards take the place of the texts.
        (description1.Content, description2.Content) = hasCards ? ("", "") : (offer ?? texts?.Description1 ?? "", texts?.Description2 ?? "");
        infoText = FortuneChestParamExcelManager.Instance.GetDataByID(chestInfo.fortuneChestParamId) is { } fortune
            ? string.Format(fortune.ChestDescription, fortune.LegendaryChance)
            : texts?.Description3 ?? "";
    }

    public void OnCkick_InfoButton() => ShopPanel.Explain(infoTransform, infoText, EShowDirection.Vertical);
}
