using Engine;

namespace ZarnGame.Client;

public static class ProfilePortraits
{
    /// <summary>Shows a player's portrait. An id without a table row leaves the image as it is.</summary>
    public static void ShowPortrait(this Image image, int portraitId)
    {
        if (ProfilePhotoExcelManager.Instance.GetDataByID(portraitId) is not { } row) return;
        image.Sprite = StaticDataGetter.LoadUIPortraitForPlayerProfile(row.ImageFileName);
    }
}
