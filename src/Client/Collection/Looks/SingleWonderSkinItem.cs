/*
 * Draws one place in the wonder skin list and handles its click. SetData derives a single state
 * from ownership and use, which decides the caption, the check mark and the button's look. OnClick
 * leads to the source of a skin that isn't owned, or asks the server to use an owned one. The
 * state doesn't change with the answer itself, only when SetData is called again.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// The member names serve as localization keys in SetData, so renaming one also changes which text
/// is looked up.
/// </summary>
public enum EWonderSkinItemState
{
    InUse = 0,
    NotInUse = 1,
    NotOwned = 2,
    ComingSoon = 3,
}

/// <summary>One skin in the <see cref="ChangeWonderSkinPopup"/>.</summary>
[NeedsRect]
public class SingleWonderSkinItem : Component
{
    [Part] private Image image = null!;
    [Part] private Text titleText = null!;
    [Part] private PieceImage buttonGO = null!;
    [Part] private Text buttonText = null!;
    [Part] private SceneObject comingSoonGO = null!;
    [Part] private SceneObject checkGO = null!;
    [NotCopied] private WonderSkinExcelEntity? skinExcel;
    [NotCopied] private Action<WonderSkinExcelEntity>? setSkinCallback;

    public EWonderSkinItemState state { get; private set; }

    /// <param name="skin"><c>null</c> for a spare place.</param>
    /// <param name="callback">Called once the server has put this skin in use.</param>
    public void SetData(WonderSkinExcelEntity? skin, Action<WonderSkinExcelEntity>? callback)
    {
        skinExcel = skin;
        setSkinCallback = callback;
        // Null is tested first because the later tests read the skin, and ownership comes before
        // use.
        state = skin == null ? EWonderSkinItemState.ComingSoon
            : !WonderSkins.IsOwned(skin) ? EWonderSkinItemState.NotOwned
            : WonderSkins.InUse(skin.wonderType) == skin ? EWonderSkinItemState.InUse
            : EWonderSkinItemState.NotInUse;
        var caption = Localizer.GetLocalization(nameof(ChangeWonderSkinPopup), $"{state}");
        Object.Name = skin?.id ?? $"{state}";
        // A spare place has no skin name, so it shows the ComingSoon caption as its title, and its
        // button is hidden.
        titleText.Content = skin?.skinName ?? caption;
        // The last picture stands for the skin: of three, the third is shown. Without pictures the
        // image is hidden.
        image.Sprite = WonderSkins.Pictures(skin).LastOrDefault();
        image.Object.Active = image.Sprite != null;
        comingSoonGO.Active = skin == null;
        checkGO.Active = state == EWonderSkinItemState.InUse;
        buttonGO.Object.Active = skin != null;
        buttonGO.Piece = state switch
        {
            EWonderSkinItemState.InUse => "tag color=green",
            EWonderSkinItemState.NotInUse => "button color=gold",
            _ => "button color=violet",
        };
        buttonText.Content = caption;
    }

    public void OnClick()
    {
        // The local skin is captured by OnAnswer, so the answer reports the skin that was clicked
        // even if SetData has since given this item another one.
        if (skinExcel is not { } skin) return;
        // A skin in use matches neither branch, so clicking it does nothing.
        if (state == EWonderSkinItemState.NotOwned) SkinSources.Open(skin.unlockPlace, skin.shopExcelGroupID);
        else if (state == EWonderSkinItemState.NotInUse)
            new ChangePlayerDiceSkinRequestAndResponseHandler(skin.id, OnAnswer, ChangeDiceSkinRequestType.WonderSkin).Send();

        void OnAnswer(ChangePlayerDiceSkinResponse response)
        {
            if (response.Result.IsGeneralSuccsess()) setSkinCallback?.Invoke(skin);
        }
    }
}
