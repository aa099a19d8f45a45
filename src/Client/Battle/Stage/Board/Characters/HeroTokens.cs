using Engine;

namespace ZarnGame;

/// <summary>The tokens' templates: every hero has one in each of their looks.</summary>
public static class HeroTokens
{
    private const string UsualSkin = "Default";

    public static void AddTo(TemplateLibrary library)
    {
        foreach (var hero in FigureArt.Shared.Names)
        {
            library.AddText(TemplateOf(hero.Contains('_') ? hero.Replace('_', '/') : $"{hero}/{UsualSkin}"), $"<HeroToken hero=\"{hero}\"/>");
        }
    }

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

    /// <param name="model">"Zephine/Default".</param>
    public static string TemplateOf(string model) => $"Token_{model.Replace('/', '_')}";
}
