using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The words of the payment event, some of which are pictures.</summary>
internal static class PayRankTexts
{
    public static string Of(string id) => Localizer.GetLocalization("UIPayRankRelated", id);

    /// <summary>The image stays hidden until its picture has arrived.</summary>
    public static void Load(Image image, string path)
    {
        image.Enabled = false;
        AsyncDataGetter.LoadSprite(path, sprite =>
        {
            if (image != null && sprite != null)
            {
                image.Sprite = sprite;
                image.Enabled = true;
            }
        });
    }

    /// <param name="pivot">Where on the screen the popup grows from.</param>
    public static void ShowInfo(Vector2 pivot, Action? onButton)
    {
        if (Screens.PopupDirectly<InformationDetailPopup>() is not { } popup) return;
        popup.SetShrinkPivot(pivot);
        var lastRank = LeaderboardExcelManager.Instance.GetDataByID(PayRankLeaderBoardSubExcelEntity.PayRank_Accumulate)?.LastRewardedRank;
        popup.InitWithComtent(onButton, Of("InfoTitle"), string.Format(Of("InfoContent"), lastRank));
    }
}
