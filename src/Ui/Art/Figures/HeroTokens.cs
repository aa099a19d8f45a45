using Engine;

namespace ZarnGame.Ui;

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

    /// <param name="model">"Zephine/Default".</param>
    public static string TemplateOf(string model) => $"Token_{model.Replace('/', '_')}";
}
