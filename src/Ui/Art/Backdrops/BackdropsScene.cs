/*
 * Shows the pictures of one sprite folder full size, a step for each name; the steps share one
 * image and only swap its sprite.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>The sky of each arena, one a step.</summary>
public sealed class BackdropsScene : Scene
{
    private const string Folder = "Sprite/BattleBG/";

    protected override void Build()
    {
        var sky = Fill(new Image { Sprite = GameSprites.Get(Folder + GameSprites.Catalog.NamesIn(Folder).First()) });
        foreach (var name in GameSprites.Catalog.NamesIn(Folder)) Step(name, () => sky.Sprite = GameSprites.Get(Folder + name));
    }
}
