/*
 * Checks the drawn things of the board: their descriptions, the place of a slot's picture, the top
 * face of a die and the scenery around the slots. Most checks read the art and maps of the game
 * itself, while the mistakes are written to a temporary folder. Pictures are judged by single
 * pixels.
 */
using System.Numerics;

namespace ZarnGame;

public class BoardTests
{
    [Fact]
    public void AllThingsOfTheBoardAreDescribedWithoutFaults()
    {
        // Reading finds mistakes in the text; the drawing below finds those that only show when a
        // thing is used.
        Assert.Empty(new BoardThings(ArtFiles.Path("art", "board")).Faults);
        GameFonts.Use();
        using var _ = PictureFile.Draw(400, 400, canvas =>
        {
            // Things may be parts of others, which shows only now.
            foreach (var name in BoardThings.Names) BoardThings.Get(name).Draw(canvas, default, level: 3);
        });
    }

    [Theory]
    [InlineData("Box\n  box at=0,1 size=1,1,1 color=own", 2, "three numbers")]
    [InlineData("Box\n  box size=1,1,1 color=own wide=3", 2, "\"wide\"")]
    [InlineData("Box\n  cube size=1,1,1", 2, "no \"cube\"")]
    [InlineData("  cone color=own", 1, "before its parts")]
    [InlineData("Box\nBox", 2, "already")]
    public void AMistakeInAThingIsToldWithItsLine(string text, int line, string complaint)
    {
        var folder = Directory.CreateTempSubdirectory("things").FullName;
        File.WriteAllText(Path.Combine(folder, "Test.art"), text);

        // Exactly one fault: a mistake must not bring others after it.
        var fault = Assert.Single(new BoardThings(folder).Faults);

        // Deleted before the comparisons, so that a wrong line or text leaves no folder behind.
        Directory.Delete(folder, recursive: true);
        Assert.Equal(line, fault.Line);
        Assert.Contains(complaint, fault.Text);
    }

    /// <summary>A sprite of the stage has its place on the ground where the slot's middle is, not the picture's.</summary>
    [Fact]
    public void ASlotStandsWithItsMiddleOnItsCell()
    {
        var slot = GameSprites.Get("Texture/Tile/Heal");

        using var pixels = slot.Texture.Image.PeekPixels();
        // The pivot is measured from the bottom but pixel rows from the top. With a height of 100
        // and a pivot of 0.25, the row is 75.
        var (x, y) = ((int)(slot.Area.Width * slot.Pivot.X), (int)(slot.Area.Height * (1 - slot.Pivot.Y)));
        // The tile is one and a half units thick, and seen from above.
        var face = y - (int)(BoardSpace.At(0, 1.5f, 0).Y * -2);
        // The top of the tile must be opaque and strong in red, while the corner of the picture
        // stays clear.
        Assert.Equal(255, pixels.GetPixelColor(x, face).Alpha);
        Assert.True(pixels.GetPixelColor(x, face).Red > 150);
        Assert.Equal(0, pixels.GetPixelColor(1, 1).Alpha);
    }

    [Fact]
    public void ADieShowsTheFaceThatLooksUp()
    {
        using var picture = PictureFile.Draw(100, 100, canvas => canvas.DrawDie(50, 50, 60, default));

        using var pixels = picture.PeekPixels();
        // Only the one has a red pip.
        var pip = pixels.GetPixelColor(51, 52);
        // A black, grey or white pixel has about as much green as red, so the margin of 80 lets
        // only a red one pass.
        Assert.True(pip.Red > pip.Green + 80, $"{pip}");
    }

    [Fact]
    public void NothingGrowsOnSlotsOrWhereDiceAreThrown()
    {
        foreach (var file in Directory.GetFiles(ArtFiles.Path("maps"), "*.map"))
        {
            var plan = BoardPlan.OfMap(Path.GetFileNameWithoutExtension(file));
            var scenery = IslandScenery.For(plan, IslandTheme.Meadow);

            // Assert.All passes on an empty list, so this makes sure that there is something to
            // check.
            Assert.NotEmpty(scenery.Things);
            Assert.All(scenery.Things, thing =>
            {
                // Turns a place into the nearest cell. If a cell were 2 wide, 5.2 would give 2.6
                // and so cell 3.
                var (x, z) = ((int)MathF.Round(thing.Place.X / BoardSpace.CellSize), (int)MathF.Round(thing.Place.Z / BoardSpace.CellSize));
                Assert.True(plan.IsFree(x, z), $"{file}: {thing.Name} stands on the slot {x}, {z}");
                // Measured from the thing's place, not from its edge.
                Assert.True(Vector3.Distance(thing.Place, scenery.Clearing) > scenery.ClearingRadius, $"{file}: {thing.Name} stands in the clearing");
            });
        }
    }
}
