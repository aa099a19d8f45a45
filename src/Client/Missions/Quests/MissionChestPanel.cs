/*
 * Shows what the quest chest holds and lets the player open it once its bar is full. SetData takes
 * the first mission of the dictionary, fills the progress first and the chest's contents after,
 * and may stop between them. OnClick_Collect uses the mission stored there.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The details of the quest chest.</summary>
public class MissionChestPanel : QuestPanelBase
{
    private const int MostGuarantees = 2;

    /// <summary>
    /// The order decides which guarantees are shown: with legendary, epic and rare certain,
    /// MostGuarantees cuts the list to legendary and epic.
    /// </summary>
    private static readonly IReadOnlyList<CardRarityType> BestFirst =
        [CardRarityType.legendary, CardRarityType.epic, CardRarityType.character, CardRarityType.rare];

    [Part] public LocalizationWithParam arenaName = null!;
    [Part] public Text chestName = null!;
    [Part] public Image chestImage = null!;
    [Part] public Image missionImage = null!;
    [Part] public NotFilledImgProgressBarPanel progressBarPanel = null!;
    [Part] public Text moneyText = null!;
    [Part] public Text cardText = null!;
    [Part] public AtLeastItem atleastPre = null!;
    [Part] public ButtonAnimationComponent collectRewardButton = null!;
    [NotCopied] private readonly List<AtLeastItem> guarantees = [];
    [NotCopied] private PlayerMissionDBEntity? mission;

    public override void SetData(SortedDictionary<int, PlayerMissionDBEntity> missionDic)
    {
        // Comes first because the returns below would otherwise leave the former guarantees
        // visible.
        ClearData();
        if ((mission = missionDic.Values.FirstOrDefault()) is null) return;
        arenaName.Init($"{mission.rewardArenaLv}");
        progressBarPanel.UpdateBar(mission.GetProgress(Player), mission.GetRequrieProgress());
        collectRewardButton.SetInteractableAndGrey(mission.CheckMissionIsFinishable(Player));
        // Null when the first reward is no chest; the progress above is then still shown.
        if (QuestLook.ShowChest(mission, chestImage, chestName) is not { } content) return;
        moneyText.Content = $"{content.minGold}-{content.maxGold}";
        cardText.Content = Counts.Times(content.totalCard);
        var certain = content.GuaranteedCards(content.lv);
        guarantees.Fill(atleastPre, [.. BestFirst.Where(certain.ContainsKey).Take(MostGuarantees)], (item, rarity) => item.Set(rarity, certain[rarity]));
    }

    public override void ClearData() => guarantees.ForEach(static item => item.Object.Active = false);

    public override Transform getMissionPoint() => missionImage.Transform;

    public void OnClick_Collect()
    {
        // No request goes out while another chest is being opened.
        if (mission is not null && Player.ChestBeingOpened is null) ConnectionController.Instance.SendCompletePointMissionRequest(mission.Key);
    }
}
