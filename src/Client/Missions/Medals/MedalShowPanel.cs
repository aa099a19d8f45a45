/*
 * Fills two sets of reusable icons in the order of the enabled medals: one icon for each owned
 * record, and one for each medal that the player has no entry for. SetData can run again with
 * another player's medals, and null counts as none.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The wall of a player's medals, and below it those still to win.</summary>
[NeedsRect]
public class MedalShowPanel : Component
{
    [Part] public MedalIcon ownPattern = null!;
    [Part] public MedalIcon notOwnPattern = null!;
    [Part] public SceneObject noMedalText = null!;
    [Part] public RectTransform scrollTrans = null!;
    [NotCopied] private readonly List<MedalIcon> ownMedalItems = [];
    [NotCopied] private readonly List<MedalIcon> notOwnItems = [];

    public void SetData(Dictionary<string, List<PlayerOwnedMedalDBEntity>>? ownedMedals)
    {
        ownedMedals ??= [];
        var medals = MedalExcelManager.Instance.GetAllEnableMedal();
        ownMedalItems.Fill(ownPattern, [.. medals.SelectMany(medal => ownedMedals.GetValueOrDefault(medal.MedalID) ?? [])],
            static (icon, owned) => icon.SetData(owned, EPlayerMedalIconType.InAchivementPage));
        // A hidden medal is left out here, so it appears on the wall only once it is owned.
        notOwnItems.Fill(notOwnPattern, medals.FindAll(medal => !medal.IsHidden && !ownedMedals.ContainsKey(medal.MedalID)),
            static (icon, medal) => icon.SetData(medal, EPlayerMedalIconType.InMedalIntro));
        // Asks the filled icons and not the records, because MedalIcon.SetData hides medals that
        // have run out.
        noMedalText.Active = !ownMedalItems.Exists(static icon => icon.Object.Active);
        scrollTrans.AnchoredPosition = scrollTrans.AnchoredPosition with { Y = 0 };
    }
}
