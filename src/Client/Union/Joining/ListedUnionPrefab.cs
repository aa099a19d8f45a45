using Engine;

namespace ZarnGame.Client;

/// <summary>A union at a glance, in the search list and in invitations.</summary>
[NeedsRect]
public class ListedUnionPrefab : Component
{
    [Part] public Image badge = null!;
    [Part] public Text unionName = null!;
    [Part] public Text joinRule = null!;
    [Part] public Text memberCount = null!;
    [Part] public Text totalTrophy = null!;

    [NotCopied] private Action? onClick;

    /// <param name="onClick">By default a click opens the union's info popup.</param>
    public void Init(UnionData unionData, Action? onClick = null)
    {
        var record = unionData.unionDB!;
        this.onClick = onClick ?? (() => UnionInfoPopup.Open(unionData));
        badge.Sprite = StaticDataGetter.LoadUnionBadge(record.IconName);
        unionName.Content = UnionTexts.Read(record.Name);
        joinRule.Content = UnionTexts.JoinRule(record);
        memberCount.Content = UnionTexts.MemberCount(unionData);
        totalTrophy.Content = $"{record.Score}";
    }

    public void OnClick_UnionObject() => onClick?.Invoke();
}
