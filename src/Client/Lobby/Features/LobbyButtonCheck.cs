using Engine;

namespace ZarnGame.Client;

/// <summary>Buttons that would stay locked for ever, because no table says what a player needs for them.</summary>
internal sealed class LobbyButtonCheck : IClientCheck
{
    private static readonly string[] Arrangements = [nameof(MainPanel), nameof(NewBottomBar)];

    public IEnumerable<string> FindMistakes(TemplateLibrary templates) =>
        from template in Arrangements.Select(templates.Get).OfType<SceneObject>()
        from button in template.GetComponentsInChildren<ButtonAnimationComponent_WithLevel>(includeInactive: true)
        where button.SystemConstraintId != "" && button.systemExcel is null
        select $"SystemConstraintExcelEntity has no row {button.SystemConstraintId}, which a button of {template.Name} needs";
}
