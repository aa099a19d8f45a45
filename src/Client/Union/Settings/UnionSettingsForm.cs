/*
 * Loads a union's settings into widgets and builds a new entity from what the player has made of
 * them. Texts and the trophy requirement are read back from the widgets, while badge, location and
 * join type are kept in fields beside what is shown. SetData has to run before GetDBEntity,
 * because it fills the bar whose text is parsed as a number. The two browse popups report to the
 * same methods that SetData uses.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>All of a union's settings but its name, for founding it and for editing it.</summary>
[NeedsRect]
public class UnionSettingsForm : Component
{
    private const int HighestArena = 10;

    [Part] public Image badgeImage = null!;
    [Part] public InputField description = null!;
    [Part] public SelectionBar joinTypeBar = null!;
    [Part] public SelectionBar trophyRequiredBar = null!;
    [Part] public Text locationText = null!;

    [NotCopied] private string badgeName = "";
    [NotCopied] private int locationID;
    [NotCopied] private UnionJoinType joinType;

    /// <summary>A trophy requirement that is no arena's minimum shows as the lowest.</summary>
    public void SetData(UnionDBEntity settings)
    {
        description.Limit = GameDefinitions.Instance.MAX_UNION_INTRDUCTION_LETTERS;
        description.Value = UnionTexts.Read(settings.Description);
        joinTypeBar.Init([.. Enum.GetValues<UnionJoinType>().Select(static type => type.GetLocalization())], isCircular: true,
            () => joinType = joinType.Previous(), () => joinType = joinType.Next());
        // The enum's number serves as the position in the bar, so the join types have to be
        // numbered from 0 without gaps.
        joinTypeBar.SetContent((int)(joinType = (UnionJoinType)settings.JoinType));
        var minimums = ArenaExcelManager.Instance.GetMinELOList(1, HighestArena, EArenaType.Standard);
        // This bar needs no callbacks, since GetDBEntity parses the chosen label: "1200" becomes
        // 1200. The labels must therefore stay plain numbers.
        trophyRequiredBar.Init(minimums.ConvertAll(static elo => $"{elo}"), isCircular: true, null, null);
        trophyRequiredBar.SetContent($"{settings.TrophyRequired}");
        OnBadgeSelected(settings.IconName);
        OnLocationSelected(settings.Location);
    }

    public UnionDBEntity GetDBEntity(string name) => new()
    {
        Name = name.Trim(),
        Description = description.Value,
        IconName = badgeName,
        JoinType = (int)joinType,
        TrophyRequired = int.Parse(trophyRequiredBar.GetContent()),
        Location = locationID,
    };

    public void OnClick_BrowseBadge()
    {
        if (Screens.PopupDirectly<SelectBadgePopup>() is { } popup) popup.InitData(badgeName, OnBadgeSelected);
    }

    public void OnClick_BrowseLocation()
    {
        if (Screens.PopupDirectly<SelectLocationPopup>() is { } popup) popup.InitData(OnLocationSelected);
    }

    /// <summary>
    /// The name is replaced by a known one before it is stored, so the picture and the saved
    /// setting agree.
    /// </summary>
    private void OnBadgeSelected(string name) => badgeImage.Sprite = StaticDataGetter.LoadUnionBadge(badgeName = UnionBadges.KnownOrDefault(name));

    private void OnLocationSelected(int id) => locationText.Content = UnionTexts.LocationName(locationID = id);
}
