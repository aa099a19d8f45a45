/*
 * Shows the latest medals of one player and how many different ones they own. Show also keeps the
 * medals and whether they are the local player's, because OnClick_Achievement hands both to
 * AchievementPopup. RefreshByMyOwnMedal does the same with the local player's active medals.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The newest medals on a profile, and the way to the achievements.</summary>
[NeedsRect]
public class PlayerInfoMedal : ProfileMedals
{
    [Part] public MedalIcon MedalPrefab = null!;
    [Part] public SceneObject noMedalText = null!;
    [Part] public Text totalMedal = null!;
    [Part] public SceneObject redHint = null!;
    [NotCopied] private readonly List<MedalIcon> icons = [];
    [NotCopied] private Dictionary<string, List<PlayerOwnedMedalDBEntity>> ownedMedals = [];
    [NotCopied] private bool isMe;

    public override void Show(Dictionary<string, List<PlayerOwnedMedalDBEntity>> medals, bool isMe)
    {
        ownedMedals = medals;
        this.isMe = isMe;
        noMedalText.Active = medals.Count == 0;
        totalMedal.Object.Active = medals.Count > 0;
        redHint.Active = isMe && !Player.IsAchievementAllReceive();
        // Both numbers count kinds of medal, not copies: one medal won three times adds 1 to the
        // first.
        totalMedal.Content =
            string.Format(Localizer.GetLocalization("UIMedalRelated", "UnlockCount"), medals.Count, MedalExcelManager.Instance.GetList().Count);
        // Records without a definition are dropped before Take, so they use up none of the places.
        // A medal with two records can appear twice.
        var newest = medals.Values.SelectMany(static records => records).Where(static medal => medal.excel is not null)
            .OrderByDescending(static medal => medal.StartTime).Take(GameDefinitions.Instance.MAX_SHOW_MEDAL_INPLAYERINFO);
        icons.Fill(MedalPrefab, [.. newest], static (icon, medal) => icon.SetData(medal, EPlayerMedalIconType.InPlayerInfo));
    }

    public void RefreshByMyOwnMedal() => Show(Player.GetNowActiveMedal(), isMe: true);

    public void OnClick_Achievement()
    {
        if (Screens.PopupDirectly<AchievementPopup>() is { } popup) popup.SetData(ownedMedals, isMe);
    }
}
