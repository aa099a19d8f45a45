/*
 * Carries a placement from choosing a decoration, or taking up a placed one, to the request that
 * saves it. A background is applied at once, a floor becomes the brush, and a building or terrain
 * gets a preview that MovePreview puts on a cell and checks. Confirming, stocking and cancelling
 * end in ResetBuildState, which drops the preview, the taken view and the brush. nowState tells a
 * new placement from a taken one, and the steps that depend on it must run before that reset.
 */
using System.Numerics;
using Engine;
using static ZarnGame.Client.HomelandScreens;

namespace ZarnGame.Client;

// From choosing or taking up a decoration to the edit that is sent.
public partial class BuildHomeLandFacilityPanel
{
    /// <summary>The preview; <c>null</c> unless a building or terrain is being placed.</summary>
    [NotCopied] private BattleDecoration_Base? fakeBuilding;

    /// <summary>The view that is taken up.</summary>
    [NotCopied] private BattleDecoration_Base? takenBuilding;

    private static Vector2 StartCell => new(GameDefinitions.Instance.HOMELAND_START_X, GameDefinitions.Instance.HOMELAND_START_Y);

    public void OnClick_SelectFacility(HomeLandFacilityExcelEntity deco)
    {
        if (!CanChoose) return;
        if (deco.Layer == EHomelandDecoLayer.Background)
        {
            StartBackgroundBuild(deco);
            return;
        }
        nowState = EBuildState.BuildingNew;
        MoveBar(BarPosition.Hidden);
        if (deco.Layer == EHomelandDecoLayer.Floor) StartFloorBuild(deco);
        else StartNormalBuild(deco, null);
    }

    public void StartDragExistBuilding(BattleDecoration_Base view)
    {
        // The answer to the edit before gives the placements their numbers.
        if (ChangePlayerNowUseDecoRequestAndResponseHandler.IsPending) return;
        // A view without a record, or whose record has no excel entry, cannot be taken up; nothing
        // has been changed yet at this point.
        if (controller!.FindExistDeco(view) is not { excel: { } deco } record) return;
        nowState = EBuildState.DragingExist;
        takenBuilding = view;
        ShowUIRelated(false);
        MoveBar(BarPosition.Hidden);
        Decorations.TakeExistDeco(view);
        StartNormalBuild(deco, record);
    }

    public void OnClick_Rotate(EDecoFaceDir facing)
    {
        if (fakeBuilding == null) return;
        fakeBuilding.Rotate(facing);
        // The corner stays, but the footprint has to be checked and coloured again for the new
        // facing.
        MovePreview(fakeBuilding.cornorPos);
    }

    public void OnClick_ConfirmOneBuilding(List<PlayerUsingDecoDBEntity> records)
    {
        if (!IsPlacing) return;
        if (nowState == EBuildState.DragingExist)
        {
            // The order matters: SaveTaken still needs the old record, which it finds through the
            // taken view; then that record is deleted, and only afterwards are the new ones added.
            // Single throws unless there is exactly one record.
            SaveTaken(records.Single(), EHomelandEditMode.Change);
            DeleteTakenBuilding();
        }
        else Save(records, EHomelandEditMode.Add);
        Decorations.AddHomelandData(records);

        // A whole floor is a finished piece of work: the editor goes back to showing the homeland.
        if (records.Count > 1) nowState = EBuildState.None;
        ResetBuildState();
    }

    /// <summary>Puts a placed decoration back into stock; a new one is simply dropped.</summary>
    public void OnClick_Stock(List<PlayerUsingDecoDBEntity> records)
    {
        if (nowState == EBuildState.DragingExist)
        {
            SaveTaken(records.Single(), EHomelandEditMode.Delete);
            DeleteTakenBuilding();
        }
        // Stocking leaves nowState as it was, so the cancel still passes its IsPlacing check and
        // clears the preview.
        OnClick_CancelOneBuilding();
    }

    public void OnClick_CancelOneBuilding()
    {
        if (!IsPlacing) return;
        ResetBuildState();
        Decorations.ReshowAllDeco();
    }

    /// <param name="placed"><c>null</c> for a new decoration.</param>
    private void StartNormalBuild(HomeLandFacilityExcelEntity deco, PlayerUsingDecoDBEntity? placed)
    {
        var corner = placed == null ? StartCell : new(placed.Corner.X, placed.Corner.Y);
        var preview = fakeBuilding = Decorations.CreateOneFakeDeco(deco);
        preview.Init(deco, corner, placed?.faceDir ?? EDecoFaceDir.FaceFront);
        if (placed == null) optionBar.Init(preview);
        else optionBar.Init(placed);
        // Checks the starting cell too, so the colour and the confirm button are right before the
        // first drag.
        MovePreview(corner);
        optionBar.ShowWithPos(preview);
    }

    private void StartBackgroundBuild(HomeLandFacilityExcelEntity background)
    {
        cloudAnim.SetTrigger("Start");
        // This works because nowState has not become BuildingNew, which would make
        // OnClick_CancelBuild return early.
        OnClick_CancelBuild();
        controller!.SetDecoBackground(background);
        new EditPlayerDecoDeckRequestAndResponseHandler(
            new() { editMode = EHomelandEditDeckMode.ChangeBackground, deckIndex = decoDeckKey, strParam = background.DecoID }).Send();
    }

    private void MovePreview(Vector2 corner)
    {
        var preview = fakeBuilding!;
        preview.SetOneHomeDecoPos(corner);
        // The corner is read back from the preview, so the check covers where it stands after the
        // move rather than where it was asked to go.
        var isRefused = controller!.ShowFakeBuildingRange(preview, preview.cornorPos, preview.GetBuildingScale());
        if (isRefused) preview.SetToHalfAlpha();
        else preview.SetToFullColor();
        optionBar.SetIsComfirAble(!isRefused);
        optionBar.ChangePos(preview);
    }

    private void DeleteTakenBuilding() => Decorations.DeleteExistDeco([Decorations.FindDecoDB(takenBuilding!)!]);

    /// <summary>A placement's number changes with each edit, so the present one is looked up by what stands where.</summary>
    private void SaveTaken(PlayerUsingDecoDBEntity record, EHomelandEditMode mode)
    {
        var taken = Decorations.FindDecoDB(takenBuilding!)!;
        var layout = Player.playerDecoDeck?.GetValueOrDefault(decoDeckKey);
        // The match is by content. If the player's layout is missing or holds no equal placement,
        // nothing is sent.
        if (layout?.DecosInDeck.Find(deco => PlayerUsingDecoDBEntity.IsDataEqual(deco, taken)) is not { } placed) return;
        // The number goes on a clone, so the caller's record, which is added to the battle's data
        // on confirming, is left alone.
        var numbered = record.Clone();
        numbered.playerUsingDecoKey = placed.playerUsingDecoKey;
        Save([numbered], mode);
    }

    private void Save(List<PlayerUsingDecoDBEntity> records, EHomelandEditMode mode)
    {
        Homeland_EditDataItem item = new() { decoDeckIndex = decoDeckKey };
        item.AddOneOp(records, mode);
        new ChangePlayerNowUseDecoRequestAndResponseHandler([item]).Send();
    }

    /// <summary>Ends a placement. After a new decoration the bar comes back; otherwise edit mode ends.</summary>
    private void ResetBuildState()
    {
        optionBar.OnClick_Close();
        Decorations.DeleteFakeDeco();
        Decorations.ClearFakeFloor();
        fakeBuilding = null;
        takenBuilding = null;
        floorBrush = null;
        nowMouseState = EBuildMouseState.None;
        ForgetPressBuilding();
        RefreshBuildingItem();
        // Only BuildingNew returns to the list of decorations. A taken building, a confirmed set
        // of several records and the reset on opening all leave edit mode.
        if (nowState != EBuildState.BuildingNew)
        {
            // Has to come first, because OnClick_CancelBuild returns early while a placement is
            // on.
            nowState = EBuildState.None;
            OnClick_CancelBuild();
            return;
        }
        nowState = EBuildState.SelectFacility;
        MoveBar(BarPosition.Shown);
        controller!.ShowEditMode();
    }
}
