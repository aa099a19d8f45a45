/*
 * Checks what produces dice: the recorder that writes throws as clip files, the mesh builder and
 * the table that puts numbers on the sides. The recorder works in a temporary folder that Dispose
 * deletes after the host has gone.
 */
using System.Numerics;
using System.Xml.Linq;
using Engine;

namespace ZarnGame;

public sealed class DiceAuthoringTests : IDisposable
{
    private readonly HeadlessHost host = new(320, 180);
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("dice");

    public void Dispose()
    {
        host.Dispose();
        folder.Delete(recursive: true);
    }

    [Fact]
    public void RecordedThrowsEndOnTheirFaceAndReplaceOnlyTheOldClips()
    {
        // One old clip and one unrelated file: the clip has to give way to the new ones, the notes
        // have to stay.
        File.WriteAllText(Path.Combine(folder.FullName, "Dice_1_99.anim"), "");
        File.WriteAllText(Path.Combine(folder.FullName, "Notes.txt"), "");
        new SceneObject("Camera") { Tag = Camera.MainTag }.AddComponent<Camera>().Transform.Position = new(0, 24, -160);
        var recorder = StaticDataGetter.Templates.Instantiate("DiceRecorder")!.GetComponent<CreateDiceAniController>()!;
        recorder.dir = folder.FullName;
        recorder.numberOfAni = 20;

        host.Wait(8);
        // After 8 seconds the recorder has written no clip yet and the old one is still in place.
        Assert.Equal("Dice_1_99.anim", Assert.Single(folder.GetFiles("Dice_*")).Name);
        host.WaitUntil(() => !recorder.isCreating, "the last throw", mostFrames: 20 * 300);

        // 20 new clips and Notes.txt make 21, so the old clip must be gone.
        Assert.Equal(21, folder.GetFileSystemInfos().Length);
        Assert.Single(folder.GetFiles("Notes.txt"));
        var clips = folder.GetFiles("Dice_*");
        // Character 5 of a name such as "Dice_1_99.anim" is the digit of the face on which the
        // throw ends.
        Assert.True(clips.DistinctBy(static clip => clip.Name[5]).Count() > 3);
        foreach (var clip in clips)
        {
            // Takes the last key of each curve: the first curve holds the place, the second the
            // turn. The named face's axis, turned by that last key, must point straight up.
            var ends = XElement.Load(clip.FullName).Elements().Select(static curve => Curve.Parse(curve.Attribute("keys")!.Value).Keys[^1].Value).ToList();
            Assert.Equal(4.8f, ends[0].Y, 0.01f);
            Assert.Equal(1, Vector3.Transform(((DiceFace)(clip.Name[5] - '0')).Axis(), ends[1].AsQuaternion()).Y, 0.001f);
        }
    }

    /// <summary>
    /// The vertices are the grid points on the surface: for 2, 3, 4 that is 3·4·5 points less the
    /// 1·2·3 inside, so 54. Shared edges count once, which shows that the cube is closed.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 1, 8)]
    [InlineData(2, 3, 4, 54)]
    public void TheCubeIsClosedAndEachSideLooksOutwards(int x, int y, int z, int vertices)
    {
        var thing = new SceneObject("Cube");
        var renderer = thing.AddComponent<MeshRenderer>();
        var cube = (CreateDiceMesh)thing.AddComponent(new CreateDiceMesh { xSize = x, ySize = y, zSize = z });

        Assert.Equal(vertices, cube.triangles.SelectMany(static side => side).Distinct().Count());
        Assert.Equal(2 * (x * y + y * z + x * z), renderer.Mesh!.Faces.Count);
        DiceFace[] sides = [DiceFace.Front, DiceFace.Top, DiceFace.Left, DiceFace.Back, DiceFace.Bottom, DiceFace.Right];
        // A face looks along its own negative Z, so that direction, carried through its place,
        // must match the axis of the side that its slot stands for.
        Assert.All(renderer.Mesh.Faces, face => Assert.Equal(sides[face.Slot].Axis(), Vector3.TransformNormal(-Vector3.UnitZ, face.Place)));
    }

    [Fact]
    public void SwappedTexturesPutTheValueOnTheThrowsFace()
    {
        // Maps a face number to its slot in the result of NumbersFor; faces 4 and 6 swap ends, so
        // face 4 is read from slot 5.
        int[] slotOfFace = [0, 1, 2, 5, 4, 3];
        for (var face = 1; face <= 6; face++)
        {
            for (var value = 1; value <= 6; value++) Assert.Equal(value, CreateDiceFromValue.NumbersFor(face, value)[slotOfFace[face - 1]]);
        }
    }
}
