using Engine;

namespace ZarnGame.Client;

/// <summary>A tooltip that tells how much growth an arena allows. Any press and the back key close it.</summary>
public class GrowthLimitDescriptionBar : UIBarBase
{
    [Part] public Text TitleText = null!;
    [Part] public SceneObject detailObject = null!;
    [Part] public GrowthFourDetailState fourDetail = null!;
    [Part] public RectTransform containerRectTransform = null!;

    /// <param name="showDetail">Adds the player's own levels and growth.</param>
    public void Init(RectTransform targetTransform, int arenaToShow, bool showDetail)
    {
        detailObject.Active = showDetail;
        fourDetail.InitByPlayerData();
        var limit = GrowthLimitForArenaExcelManager.Instance.GetDataByID(arenaToShow)?.LimitValue ?? 0;
        TitleText.Content = Localizer.GetTextOrName("UICardGrowth", "GrowthDescribeText", arenaToShow, AttributeTextHandler.Format(limit + 100));
        SetTransform(targetTransform);
    }

    /// <summary>Takes the target's position, pivot and width; the height follows the content.</summary>
    public void SetTransform(RectTransform target)
    {
        containerRectTransform.Pivot = target.Pivot;
        containerRectTransform.Position = target.Position;
        containerRectTransform.Width = target.Width;
    }

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        containerRectTransform.KeepInWindow();
    }

    public override void OnHideAnimationOverGai()
    {
        base.OnHideAnimationOverGai();
        TitleText.Content = "";
    }

    public override void OnHideFromSaveComebackPanel() => SwitchOff();

    protected override void OnFrame()
    {
        var input = Object.World.Input;
        if (IsShow && (input.PointerDown || input.TakeDown(Key.Escape))) SwitchOff();
    }
}
