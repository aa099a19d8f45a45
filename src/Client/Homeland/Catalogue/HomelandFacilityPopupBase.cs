/*
 * Holds what the decoration popups share: the display of one decoration and the combining of its
 * pieces. A subclass calls Fill first, which stores the decoration and its piece counts and sets
 * up the buttons. The buttons lead to Combine, which sends the request and, on success, lets the
 * subclass refresh itself through CombineCallback before the reward popup is filled.
 */
using Engine;
using static ZarnGame.Client.HomelandScreens;

namespace ZarnGame.Client;

/// <summary>Shows a decoration with what the player has of it, and combines its pieces.</summary>
public abstract class HomelandFacilityPopupBase : UIPopupBase
{
    [Part] public Text txt_Title = null!;
    [Part] public Text txt_OwnCount = null!;
    [Part] public Text txt_Piece = null!;
    [Part] public ButtonAnimationComponent btn_Combine1 = null!;
    [Part] public ButtonAnimationComponent btn_CombineAll = null!;
    [Part] private Image img_Icon = null!;
    [Part] private Image img_Flag = null!;
    [Part] private Image img_Frame = null!;

    [NotCopied] protected HomeLandFacilityExcelEntity excel = null!;
    [NotCopied] private int pieces;
    [NotCopied] private int needPieces;

    /// <summary>
    /// Compares the numbers stored by the last Fill, so it changes only when Fill runs again.
    /// </summary>
    protected bool CanCombine => pieces >= needPieces;

    public void OnClick_Combine1() => Combine(1);

    /// <summary>
    /// Whole division leaves the remainder as pieces: 25 pieces at 10 each combine into 2, and 5
    /// are left.
    /// </summary>
    public void OnClick_CombineAll() => Combine(pieces / needPieces);

    public void OnClick_NotEnoughPiece() => Screens.ShowLifeTimeMessage(TextOf("NotEnoughPiece"));

    /// <summary>
    /// GetType names the concrete subclass, so this one method closes whichever popup it is called
    /// on.
    /// </summary>
    public void OnClick_Close() => Screens.ClosePopupDirectly(GetType());

    public void OnClick_GoShop() => OpenGacha();

    protected void Fill(HomeLandFacilityExcelEntity deco)
    {
        excel = deco;
        pieces = Player.GetDecoPieceCount(deco.DecoID);
        needPieces = deco.decoRarityExcel!.requirNum;
        ShowDecoration(deco, img_Icon, img_Flag, img_Frame);
        txt_Title.Content = deco.itemName;
        txt_OwnCount.Content = $"{Player.GetDecoAllCount(deco.DecoID)}";
        txt_Piece.Content = $"{pieces}/{needPieces}";
        // With too few pieces the button only looks disabled. It still takes the press, to tell
        // the player what is missing.
        btn_Combine1.SetInteractable(CanCombine ? OnClick_Combine1 : OnClick_NotEnoughPiece, interactable: true, CanCombine);
        btn_CombineAll.SetInteractable(CanCombine ? OnClick_CombineAll : OnClick_NotEnoughPiece, interactable: true, CanCombine);
    }

    /// <summary>The player's records are changed already; the reward popup opens afterwards.</summary>
    protected abstract void CombineCallback();

    private void Combine(int count)
    {
        // Kept in a local because the answer comes later, when excel may already hold another
        // decoration.
        var id = excel.DecoID;
        new DecoPieceCombineRequestAndResponseHandler(id, count, response =>
        {
            if (!response.Result.IsGeneralSuccsess()) return;
            // The popup may be gone by the time the answer arrives. Only its refresh is skipped
            // then; the reward is shown all the same.
            if (this != null) CombineCallback();
            if (Screens.PopupDirectly<SingleRewardPopupV2>() is { } reward) reward.SetAsHomeland(id, count);
        }) { BlocksInput = true }.Send();
    }
}
