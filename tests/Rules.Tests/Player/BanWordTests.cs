/*
 * Checks that banned words are masked with one asterisk per character whatever their case, that
 * longer words containing them stay, and that IsValidString accepts just the texts masking leaves
 * unchanged.
 */
namespace ZarnGame;

public class BanWordTests
{
    public BanWordTests() => ShippedContent.Load();

    [Theory]
    [InlineData("Shit", "****")]
    [InlineData("oh SHIT, a trap", "oh ****, a trap")]
    [InlineData("他妈的骰子", "***骰子")]
    [InlineData("Scunthorpe shiitake", "Scunthorpe shiitake")]
    [InlineData("", "")]
    public void BannedWordsAreMaskedButNotInsideOthers(string text, string masked)
    {
        Assert.Equal(masked, BanWordExcelManager.Instance.HarmonyString(text));
        Assert.Equal(masked == text, BanWordExcelManager.Instance.IsValidString(text));
    }
}
