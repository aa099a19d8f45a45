/*
 * Checks two things that follow a player on the stage: the tint of renderers by side, and the
 * display of mana. The tint tests hang on the "Sides" template, in which each side has a different
 * kind of setting; the helpers pick the setting for the team given to SetTeam and apply it to
 * their renderer.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame;

public class TintTests : StageFixture
{
    /// <summary>
    /// Runs after the fixture's constructor, which has already made the host and its own templates.
    /// </summary>
    public TintTests() => AddTemplate("Sides", """
        <RigTineSettingObject>
          <Value of="Settings">
            <Item key="Alliance" is="ParticleSettingObject" _color="#56ADFF" _grayScale="0.5" _shader="Unlit/GrayScaleAndMask"/>
            <Item key="Opponent" is="RigSettingObject" _tintColor="#FF5656"/>
          </Value>
        </RigTineSettingObject>
        """);

    [Fact]
    public async Task HelpersTintTheirRenderersForASide()
    {
        AddTemplate("Tinted", """
            <TeamRenderHelperGroup _helpers="Cloud Figure">
              <Object name="Cloud"><With is="ParticleSystem"/><With is="TeamRenderHelperSet" _tragetAsset="Sides"/></Object>
              <Object name="Figure"><With is="SkeletonRenderer"/><With is="TeamRenderHelperRoutine" _renderer="Figure" _tragetAsset="Sides"/></Object>
            </TeamRenderHelperGroup>
            """);
        var tinted = StaticDataGetter.Templates.Instantiate("Tinted")!;
        var (cloud, figure) = (tinted.GetComponentInChildren<ParticleSystem>()!, tinted.GetComponentInChildren<SkeletonRenderer>()!);
        var group = tinted.GetComponent<TeamRenderHelperGroup>()!;
        await group.SetTeam(TeamType.Opponent);
        // The opponent's setting is made for skeletons, so the particle system stays untouched
        // while the figure takes the colour.
        Assert.Null(cloud.Overrides);
        var first = figure.Material!;
        Assert.Equal(new SKColor(0xFFFF5656), first.Color);

        new RigSettingObject { _tintColor = SKColors.Blue }.Apply(figure, new());
        // A second tint reuses the figure's material instead of putting a new one in its place.
        Assert.Same(first, figure.Material);

        // The alliance's setting reaches both: the cloud gets its colour and the grey look, the
        // figure the grey scale of 0.5.
        await group.SetTeam(TeamType.Alliance);
        Host.Step(2);
        Assert.True(cloud.Overrides!.TryGetColor("_GrayColor", out var color));
        Assert.Equal((new SKColor(0xFF56ADFF), CommonLooks.Grey), (color, cloud.Material!.Look));
        Assert.True(figure.Overrides!.TryGetFloat("_GrayScale", out var grey));
        Assert.Equal(0.5f, grey);
    }

    /// <summary>
    /// Both players send a change, but the display takes up its own player's 7 and not the other's
    /// 9. The waits of 2 seconds give the number time to roll to its end. Once disabled, it keeps 7
    /// although its player now has 3.
    /// </summary>
    [Fact]
    public void DisplaysOfManaRollWithTheirOwnPlayerWhileTheyAreOn()
    {
        var (own, other) = (new PlayerBase(0), new PlayerBase(1));
        AddTemplate("Mana", """<Object is="UIManaDisplayer" _manaText="Number"><UI_ScrollingNumber name="Number"/></Object>""");
        var shown = SceneObject.Instantiate(StaticDataGetter.Templates.Get("Mana")!, Manager.Transform).GetComponent<UIManaDisplayer>()!;
        shown.TargetPlayer = own;
        own.currentMana = 7;
        other.currentMana = 9;
        PlayerManaEventSystem.Instance.SendManaChange(own);
        PlayerManaEventSystem.Instance.SendManaChange(other);
        Host.Wait(2);
        Assert.Equal("7", shown.GetComponentInChildren<Text>()!.Content);

        shown.Enabled = false;
        own.currentMana = 3;
        PlayerManaEventSystem.Instance.SendManaChange(own);
        Host.Wait(2);
        Assert.Equal("7", shown.GetComponentInChildren<Text>()!.Content);
    }
}
