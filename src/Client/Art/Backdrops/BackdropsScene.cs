/*
 * Fills the canvas with one image and adds a step for each name in the backdrop folder, which puts
 * that sprite on the image.
 */
using Engine;

namespace ZarnGame;

/// <summary>The sky of each arena, one a step.</summary>
public sealed class BackdropsScene : Scene
{
    private const string Folder = "Sprite/BattleBG/";

    protected override void Build()
    {
        var sky = new SceneObject("Sky", Canvas.Transform, rect: true).AddComponent<Image>();
        sky.Rect.Size = new(1920, 1080);
        foreach (var name in GameSprites.Catalog.NamesIn(Folder)) Step(name, () => sky.Sprite = GameSprites.Get(Folder + name));
    }
}
