using Engine;

namespace ZarnGame.Battle;

/// <summary>Gives the skeleton on its object a hero's figure, drawn on first use, and finds the top of the hat.</summary>
public class HeroFigure : Component
{
    private const float OverHat = .4f;

    [Part] public string hero = null!;

    /// <summary>What stands over the head.</summary>
    [Part] public Transform top = null!;

    /// <summary>Draws the players' figures on other threads, so that no frame waits for them when the tokens come.</summary>
    public static void DrawAhead(IEnumerable<BattlePlayerInfo> players)
    {
        foreach (var player in players)
        {
            if (StaticDataGetter.LoadCharacterPrefab(player.playerDeck.CharacterCardId, player.charModelID) is not { } template) continue;
            if (template.GetComponentInChildren<HeroFigure>(includeInactive: true) is not { hero: var hero }) continue;
            foreach (var clothes in FigureArt.Shared.ClothesOf(hero)) Task.Run(() => FigureSkeletons.Get(clothes)).Forget();
        }
    }

    protected override void OnCreated()
    {
        if (GetComponent<SkeletonRenderer>() is { } renderer) renderer.Skeleton = FigureSkeletons.Get(hero);
        top.LocalPosition = new(0, OverHat - Figure.Get(hero).Bounds().Top / FigureSkeletons.UnitsPerStage, 0);
    }

    /// <param name="clothes">null for the default outfit. An outfit that the hero doesn't have is ignored.</param>
    public void ChangeClothes(string? clothes)
    {
        var look = clothes is null ? hero : $"{hero}/{clothes}";
        if (FigureArt.Shared.Find(look) is not null && GetComponent<SkeletonRenderer>() is { } renderer) renderer.Skeleton = FigureSkeletons.Get(look);
    }
}
