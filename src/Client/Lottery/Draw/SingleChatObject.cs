/*
 * Fills one chat line with name, text and portrait, colouring the name by whether the writer is a
 * winner; the portrait loader is shared with the chat's own-portrait image.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A line of the lottery's chat.</summary>
[NeedsRect]
public class SingleChatObject : Component
{
    public SKColor color_Win = new(0xFFD97A00);
    public SKColor color_NonWin = Palette.Hint;
    [Part] private Image portrait = null!;
    [Part] private Text nameText = null!;
    [Part] private Text contentText = null!;

    public static void ShowPortrait(Image image, int photoId)
    {
        // An id without a photo entry leaves the image's present sprite in place.
        if (ProfilePhotoExcelManager.Instance.GetDataByID(photoId) is { } photo) image.Sprite = StaticDataGetter.LoadUIPortraitSizeM(photo.MImageFileName);
    }

    public void SetData(LotteryChatDBEntity chatDB)
    {
        nameText.Content = chatDB.playerName;
        contentText.Content = chatDB.content;
        nameText.Color = chatDB.isWinner ? color_Win : color_NonWin;
        ShowPortrait(portrait, chatDB.portraitImg);
    }
}
