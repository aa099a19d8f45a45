/*
 * Feeds a mission text with tokens in braces to the text line and checks the words, the pictures
 * and their order from left to right. The prefab is instantiated under a canvas in a headless
 * host, after the game content is installed.
 */
using Engine;

namespace ZarnGame;

public sealed class MissionBarTextTests
{
    [Fact]
    public void TokensBecomePicturesBetweenTheWords()
    {
        using var host = new HeadlessHost();
        GameWorld.Enter();
        GameContent.Install();
        var canvas = new SceneObject("Canvas", rect: true).AddComponent<Canvas>();
        var line = SceneObject.Instantiate(StaticDataGetter.LoadUI(nameof(MissionBarTextManager)), canvas.Transform).GetComponent<MissionBarTextManager>()!;
        line.SetText("Replaced {card_1}");

        // This text replaces the one set before, so the expected lists also show that nothing of
        // "Replaced" is left. Both words come out at size 30, though the first was given at 20,
        // and the unknown card_99999 keeps a place in the list but has no Image.
        line.SetText("<size=20>Step on {slot_MapSlotEffect_GloveAndAttack}</size><size=30> by {card_7}{card_99999}</size>");

        Assert.Equal(["<size=30>Step on </size>", "<size=30> by </size>"], line.textList.Select(static text => text.Content));
        Assert.Equal([1, 1, 0], line.imageList.Select(static picture => picture.Object.GetComponentsInChildren<Image>().Count()));
        Component[] row = [line.textList[0], line.imageList[0], line.textList[1], line.imageList[1], line.imageList[2]];
        Assert.Equal(row, row.OrderBy(static piece => piece.Transform.Position.X));
    }
}
