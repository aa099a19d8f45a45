/*
 * Fills a popup with what a chest of some type and arena level can hold, and places it and its
 * arrow beside the clicked object. Both Init overloads take the same path: the mission one wraps
 * the first reward in a temporary chest entity and passes it on, and the other stores chest,
 * anchor and direction, fills the texts, places the panel and sets up the button. While the popup
 * is shown, OnLateFrame repeats the placement from the stored anchor and direction and updates the
 * countdown.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Opens beside a chest and shows what it can hold. <c>ChestInfoPanel.Actions.cs</c> has what the player can do with it.</summary>
public partial class ChestInfoPanel : UIPopupBase
{
    /// <summary>
    /// Gap between the clicked point and the near edge of the panel, which leaves room for the
    /// arrow.
    /// </summary>
    private const float ArrowLength = 26;

    [Part] public RectTransform realInfoPanel = null!;
    [Part] public RectTransform arrowImage = null!;
    [Part] public Image ChestImage = null!;
    [Part] public Text nameText = null!;
    [Part] public LocalizationWithParam arenaLvText = null!;
    [Part] public Text descriptionText = null!;
    [Part] public Text cashText = null!;
    [Part] public Text diamondText = null!;
    [Part] public Text soulText = null!;
    [Part] public Text totalCards = null!;
    [Part] public SceneObject AtleastCardPanel = null!;
    [Part] public Transform PopulateAtLeastCardPlace = null!;

    [NotCopied] private ChestDBEntity myChest = new();
    /// <summary>
    /// Null until the first Init, and SetTransformPosition does nothing until then.
    /// </summary>
    [NotCopied] private Transform? anchor;
    [NotCopied] private EChestInfoDisplayDir direction;
    [NotCopied] private Vector3 savedClickPos;

    public enum EChestInfoDisplayType
    {
        /// <summary>A chest of the player.</summary>
        Normal = 0,
        CrownHasData = 1,
        CrownHasNoData = 2,
        MissionChestNotFinish = 3,
        MissionChestFinish = 4,
    }

    /// <summary>The point of the panel that touches the clicked object.</summary>
    public enum EChestInfoDisplayDir
    {
        /// <summary>The middle of its left edge.</summary>
        Normal = 0,
        /// <summary>
        /// The middle of its bottom edge, so the panel stands above the object.
        /// </summary>
        BotMiddle = 1,
        /// <summary>
        /// A point on its left edge, 80 units below the top.
        /// </summary>
        LeftTop = 2,
    }

    public void Init(SceneObject clickObject, ChestDBEntity myChest, EChestInfoDisplayType displayType, EChestInfoDisplayDir displayDir)
    {
        this.myChest = myChest;
        anchor = clickObject.Transform;
        direction = displayDir;
        if (myChest.mainExcel is { } type)
        {
            ChestImage.Sprite = StaticDataGetter.LoadUIChestSprite(type.closeImageName);
            nameText.Content = type.chestName;
            descriptionText.Content = ChestDescriptionExcelManager.Instance.GetDataByID(type.chestType)?.Description1 ?? "";
            if (ChestInfoExcelManager.Instance.getDataByTypeTier(type.chestType, myChest.ArenaLv) is { } content) ShowContent(content, type);
        }
        arenaLvText.Init($"{myChest.ArenaLv}");
        SetTransformPosition();
        InitButton(displayType);
    }

    /// <summary>For the chest that is a mission's first reward.</summary>
    /// <param name="collect">Claims the mission when it is finished.</param>
    public void Init(
        SceneObject clickObject, PlayerMissionDBEntity myMission, EChestInfoDisplayType displayType, EChestInfoDisplayDir displayDir, Action? collect = null)
    {
        var reward = RewardContentExcelManager.Instance.GetDataByID(myMission.rewardExcelEntity?.contentList.FirstOrDefault() ?? "");
        collectMission = collect;
        // A mission level of 0 is raised to 1 here, so the content is looked up for arena level 1
        // or higher.
        Init(clickObject, new ChestDBEntity { ChestTypeID = reward?.chestType ?? "", ArenaLv = Math.Max(1, myMission.rewardArenaLv) }, displayType, displayDir);
    }

    /// <summary>Follows the countdown, and the clicked object when the window changes its size.</summary>
    protected override void OnLateFrame()
    {
        if (!IsShow) return;
        SetTransformPosition();
        ShowCountdown();
    }

    private void ShowContent(ChestInfoExcelEntity content, ChestMainExcelEntity type)
    {
        ShowRange(cashText, content.minGold, content.maxGold);
        // Below a chance of 100 the chest may give no diamonds, so the range starts at 0. With 5
        // to 10 diamonds, a chance of 100 shows "5-10", 30 shows "0-10", and 0 makes both ends 0,
        // which hides the row.
        ShowRange(diamondText, content.diamondChance >= 100 ? content.minDiamond : 0, content.diamondChance > 0 ? content.maxDiamond : 0);
        ShowRange(soulText, content.minSoul, content.maxSoul);
        totalCards.Content = Counts.Times(content.totalCard);

        // Normal cards are left out. If nothing rarer is guaranteed, the description takes the
        // place of the list.
        var guaranteed = content.GuaranteedCards(type.CardTier(content.lv)).Where(static entry => entry.Key != CardRarityType.normal).ToList();
        AtleastCardPanel.Active = guaranteed.Count > 0;
        descriptionText.Object.Active = guaranteed.Count == 0;
        // The popup may be filled again for another chest, so the old entries go first or they
        // would pile up.
        PopulateAtLeastCardPlace.RemoveAllChilds();
        foreach (var (rarity, count) in guaranteed)
        {
            SceneObject.Instantiate(StaticDataGetter.LoadUI(nameof(SingleAtLeastCardPre)), PopulateAtLeastCardPlace)
                .GetComponent<SingleAtLeastCardPre>()!.Init(rarity, count);
        }
    }

    private static void ShowRange(Text text, int least, int most)
    {
        // Switches the text's parent, so that whatever else stands in the row disappears with it.
        text.Transform.Parent!.Object.Active = most > 0;
        text.Content = least == most ? $"{most}" : $"{least}-{most}";
    }

    /// <summary>The arrow points at the clicked object, and the panel stays on the screen.</summary>
    private void SetTransformPosition()
    {
        if (anchor == null) return;
        savedClickPos = anchor.Position;
        // Measured in the popup's own rectangle: its container is scaled while it pops up.
        var local = rectTransform.InverseTransformPoint(savedClickPos);
        var target = new Vector2(local.X, local.Y);
        var half = realInfoPanel.Size / 2;
        var isAbove = direction == EChestInfoDisplayDir.BotMiddle;
        // LeftTop lowers the panel until its top is 80 above the point: at a height of 400 the
        // offset is 80 - 200 = -120.
        var offset = isAbove
            ? new Vector2(0, half.Y + ArrowLength) : new Vector2(half.X + ArrowLength, direction == EChestInfoDisplayDir.LeftTop ? 80 - half.Y : 0);
        realInfoPanel.AnchoredPosition = target + offset;
        realInfoPanel.KeepInWindow();
        // Worked out from the clicked point and not from the panel, which KeepInWindow may have
        // moved. The arrow sits 26 - 12 = 14 units from the point.
        arrowImage.AnchoredPosition = target + (isAbove ? Vector2.UnitY : Vector2.UnitX) * (ArrowLength - 12);
        arrowImage.LocalEulerAngles = new(0, 0, isAbove ? 0 : -90);
    }
}
