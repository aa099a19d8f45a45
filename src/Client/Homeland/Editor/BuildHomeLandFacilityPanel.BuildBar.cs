/*
 * Slides the build bar between hidden, lowered and shown, and fills its tiles either with the
 * decoration types or with the decorations of one type. OnClick_StartBuild enters edit mode and
 * lists the types, OnClick_DecoType goes down a level, OnClick_CancelFacility comes back up and
 * OnClick_CancelBuild leaves edit mode. Both levels reuse the tiles in allBuildingItem, and
 * listedType tells which level is on view.
 */
using System.Collections;
using Engine;
using static ZarnGame.Client.HomelandScreens;

namespace ZarnGame.Client;

// The bar along the lower edge: first the types, then the decorations of one.
public partial class BuildHomeLandFacilityPanel
{
    private const float BarSlideTime = 0.22f;

    /// <summary>What stays in view of the lowered bar.</summary>
    private const float BarTitleHeight = 92;

    [Part] private RectTransform buildBarCanvas = null!;
    [Part] private SceneObject normalTitle = null!;
    [Part] private SceneObject buildTitle = null!;
    [Part] private Text txtBuildBar = null!;
    [Part] private ScrollView buildBarScrollRect = null!;
    [Part] private ButtonAnimationComponent btn_HideBar = null!;
    [Part] private HomeLandBuildingSelectSingleObject buildingSelectTemplate = null!;

    [NotCopied] private readonly List<HomeLandBuildingSelectSingleObject> allBuildingItem = [];
    [NotCopied] private BarPosition isBuildBarShowing;
    [NotCopied] private Routine? barSlide;

    /// <summary><c>null</c> while the bar lists the types.</summary>
    [NotCopied] private HomeLandDecoTypeExcelEntity? listedType;
    /// <summary>
    /// Where the list of types was scrolled when a type was opened, so that coming back finds the
    /// same place.
    /// </summary>
    [NotCopied] private float rememberSubScrollNormal;

    private enum BarPosition
    {
        Hidden,
        Lowered,
        Shown,
    }

    public void OnClick_StartBuild()
    {
        if (!CanChoose) return;
        ShowUIRelated(false);
        MoveBar(BarPosition.Shown);
        // Must be zeroed before the next call, which lists the types and scrolls to this value.
        rememberSubScrollNormal = 0;
        OnClick_CancelFacility();
    }

    public void OnClick_HideBuildBar()
    {
        if (isBuildBarShowing != BarPosition.Hidden) MoveBar(isBuildBarShowing == BarPosition.Shown ? BarPosition.Lowered : BarPosition.Shown);
    }

    public void OnClick_DecoType(HomeLandDecoTypeExcelEntity type)
    {
        if (!CanChoose) return;
        nowState = EBuildState.SelectFacility;
        rememberSubScrollNormal = buildBarScrollRect.HorizontalPosition;
        // False sorts before true, so owned decorations come first; the sort is stable and keeps
        // the manager's order within both groups.
        var ownedFirst = HomeLandFacilityExcelManager.Instance.GetAllFacilityByType(type.DecoType)
            .OrderBy(static deco => Player.GetDecoAllCount(deco.DecoID) < 1).ToList();
        Fill(allBuildingItem, buildingSelectTemplate, ownedFirst, (item, deco, _) => item.SetData_Facility(this, deco));
        ResetBuildBar(type, 0);
    }

    public void OnClick_CancelFacility()
    {
        if (!CanChoose) return;
        nowState = EBuildState.SelectType;
        Fill(allBuildingItem, buildingSelectTemplate, HomeLandDecoTypeExcelManager.Instance.GetList(), (item, type, _) => item.SetData_DecoType(this, type));
        ResetBuildBar(null, rememberSubScrollNormal);
    }

    public void OnClick_CancelBuild()
    {
        if (!CanChoose) return;
        nowState = EBuildState.None;
        MoveBar(BarPosition.Hidden);
        ShowUIRelated(true);
    }

    private void RefreshBuildingItem()
    {
        foreach (var item in allBuildingItem) item.RefreshOwnCount();
    }

    private void ResetBuildBar(HomeLandDecoTypeExcelEntity? type, float scrollPosition)
    {
        listedType = type;
        // The same tiles now stand for something else.
        buildBarCanvas.GetComponent<CanvasGroup>()!.ChangedAt = Clock.RealTime;
        normalTitle.Active = type == null;
        buildTitle.Active = type != null;
        if (type != null) txtBuildBar.Content = TextOf("Select") + type.decoName;
        // The layout takes in the new tiles before the scroll position is applied to them.
        UpdateUILayoutAndContentSizeFitter.UpdateNestedUI(buildBarScrollRect.Content!);
        buildBarScrollRect.HorizontalPosition = scrollPosition;
    }

    private void MoveBar(BarPosition position)
    {
        isBuildBarShowing = position;
        btn_HideBar.Transform.EulerAngles = new(0, 0, position == BarPosition.Lowered ? 90 : -90);
        barSlide?.Stop();
        var height = buildBarCanvas.Size.Y;
        // An active bar starts from where it stands, so a move that interrupts another does not
        // jump. With a height of 300, Lowered ends at 92 - 300 = -208, which leaves 92 in view.
        var (from, to) = (buildBarCanvas.Object.Active ? buildBarCanvas.AnchoredPosition.Y : -height, position switch
        {
            BarPosition.Shown => 0,
            BarPosition.Lowered => BarTitleHeight - height,
            _ => -height,
        });
        // While the panel is not shown, hiding skips the slide. The old position may stay, because
        // an inactive bar starts its next move from -height anyway.
        if (position == BarPosition.Hidden && !IsShow) buildBarCanvas.Object.Active = false;
        else barSlide = StartRoutine(Slide());

        IEnumerator Slide()
        {
            buildBarCanvas.Object.Active = buildBarScrollRect.Object.Active = true;

            // A bar on its way out must not start another placement.
            buildBarCanvas.GetComponent<CanvasGroup>()!.BlocksHits = position != BarPosition.Hidden;
            for (var time = 0f; time < BarSlideTime; time += Clock.FrameTime)
            {
                // The remaining share of the time is cubed, so the bar starts fast and settles
                // slowly: half way through, only 0.125 of the distance is left.
                buildBarCanvas.AnchoredPosition = new(0, float.Lerp(to, from, MathF.Pow(1 - time / BarSlideTime, 3)));
                yield return null;
            }
            // The loop ends before its share reaches zero, so the exact end position is set here.
            buildBarCanvas.AnchoredPosition = new(0, to);
            buildBarCanvas.Object.Active = position != BarPosition.Hidden;
            // Only now is the list switched off, so that it stays visible while the bar goes down.
            buildBarScrollRect.Object.Active = position == BarPosition.Shown;
        }
    }
}
