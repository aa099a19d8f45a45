/*
 * Shows a season's sign-ups with their places, and keeps the loaded list between openings. OnShow
 * compares the present circumstances with those of the last load: if they match, it draws the list
 * at once, and otherwise it shows the loading area and sends a request. Callback_Response stores
 * the answer and its circumstances together, then DisplayAll draws the rows.
 */
using Engine;
using static ZarnGame.Client.KnockoutUI;

namespace ZarnGame.Client;

/// <summary>Who has signed up for the season, and who of them has got a place.</summary>
public class Knockout_SignListPopup : UIPopupBase
{
    /// <summary>
    /// Supplies the rank icons when no season is held or the season has no qualifying board.
    /// </summary>
    private const string DefaultBoard = "PvPFairRewardV1";

    [Part] private ScrollView scollRect = null!;
    [Part] private SceneObject loadingArea = null!;
    [Part] private KO_SignList_SingleObject singleObjectPrefab = null!;
    [Part] private SceneObject placeTitle = null!;

    [NotCopied] private readonly List<KO_SignList_SingleObject> list = [];
    [NotCopied] private List<SignSingleData> allDatas = [];

    /// <summary>What <see cref="allDatas"/> was loaded for.</summary>
    [NotCopied] private (string, int?, int?, bool?) loadedFor;

    /// <summary>
    /// Tuples compare by value, so a change of player, season, time status or the player's own
    /// sign-up makes the kept list outdated. With no season held, the last three are null.
    /// </summary>
    private static (string, int?, int?, bool?) Circumstances =>
        (OwnKey, Held?.seasonData!.key, Held?.seasonData!.currentTimeStatus, Held?.playerSignUpData?.isSignUp);

    public override void OnShow()
    {
        base.OnShow();
        if (loadedFor == Circumstances)
        {
            DisplayAll();
            return;
        }

        scollRect.Object.Active = false;
        loadingArea.Active = true;
        if (Held is { } held) new GetKnockoutSignListRequestAndResponseHandler(held.seasonData!.key, displayError: true, Callback_Response).Send();
    }

    public void Callback_Response(GetKnockoutSignListResponse response)
    {
        // A failed answer leaves the stored list and its circumstances as they were, so the next
        // opening under changed circumstances asks again.
        if (this == null || !response.resultCode.IsGeneralSuccsess()) return;
        allDatas = SignSingleData.ListOf(response);
        loadedFor = Circumstances;
        DisplayAll();
    }

    public void DisplayAll()
    {
        scollRect.Object.Active = true;
        loadingArea.Active = false;
        var boardId = (Held is { } held ? QualifyingBoardOf(held.seasonData!) : null) ?? DefaultBoard;
        // When everybody got a place, the numbers would only repeat the seeds.
        placeTitle.Active = allDatas.Exists(static entry => entry.sequence != entry.signDBEntity.playerOrder);
        // Rows take the title's state as their flag, so it must be set first. Orders 1, 2, 3 with
        // places 1, 2, 3 hide the column, and a single difference shows it in all rows.
        list.Fill(singleObjectPrefab, allDatas, (row, entry) => row.SetData(entry, boardId, showsPlace: placeTitle.Active));
        scollRect.VerticalPosition = 1;
    }

    public void OnClick_ClosePopup() => Screens.ClosePopupDirectly<Knockout_SignListPopup>();
}
