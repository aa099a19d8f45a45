/*
 * Checks that maps survive being written as text files and read back. Each test gets its own
 * temporary folder, which at first holds only the legend, and a MapSources that writes to it and
 * reads from it. Maps are compared by their serialized bytes, first for the shipped maps and then
 * for one made up of awkward values.
 */
using ProtoBuf;

namespace ZarnGame;

public sealed class MapSourcesTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("tolvane-plans-").FullName;
    private readonly MapSources plans;

    public MapSourcesTests()
    {
        Directory.CreateDirectory(Path.Combine(folder, "maps"));
        File.Copy(Path.Combine(ContentFolder.Find().Root, "maps", "legend.csv"), Path.Combine(folder, "maps", "legend.csv"));
        plans = new(new ContentFolder(folder));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void ShippedMapsComeBackUnchangedAndNeedNoCorrectingLines()
    {
        foreach (var (name, map) in new MapSources(ContentFolder.Find()).ReadAll())
        {
            plans.Write(name, map);
            Assert.Equal(BytesOf(map), BytesOf(plans.ReadAll()[name]));
            Assert.DoesNotMatch("slot:|object:|camera:", File.ReadAllText(Path.Combine(folder, "maps", name + ".map")));
        }
    }

    [Fact]
    public void WhatThePictureCannotSayComesBackToo()
    {
        // The index of an effect becomes its x in row 1. The portal leads to (9,9), outside the
        // map of 8 by 3, and the last effect names no groups, which makes slot (4,1) the one in
        // the expected complaint.
        MapSlotEffectBase[] effects =
        [
            new MapSlotEffect_None3(),
            new MapSlotEffect_Portal { targetSlotX = 9, targetSlotY = 9 },
            new MapSlotEffect_WonderMulti { linkWonderId = 7 },
            new MapSlotEffect_PreEffect { mainGroupName = "two words/一", subGroupName = "a: b" },
            new MapSlotEffect_PreEffect(),
        ];
        var map = new FullMapData
        {
            xSize = 8, ySize = 3,
            originListData = [.. effects.Select((effect, x) => new MapGridSlot(x, 1, effect, x))],
            startPoints = [new(1, 1, EDirection.Left), new(1, 1, EDirection.Right)],
            originNPCs = [new(2, 1, "Angel", 3)],
            cameraData = new(new(1.25f, 2, 3), new(40, 300, 0)) { fieldOfView = 50 },
        };
        // Has to equal the mainGroupName of the effect in slot 3, space, slash and Chinese
        // character included.
        map.effectByGroup["two words/一"] = [new MapSlotEffect_None2(), new MapSlotEffect_GainMissile()];
        map.originSundryData[2] = new WonderSundry { index = 2, x = 13.5f, z = -20, direction = EDirection.Left };
        map.originSundryData[4] = new UselessSundryObject { index = 4, y = 1, direction = EDirection.Up, prefabName = "SceneryTree" };

        // Write reports the missing group but still writes the map, so the next line can read it
        // back whole.
        Assert.Contains("slot (4,1) is drawn from the group \"\", which is missing or empty", plans.Write("Odd", map));
        Assert.Equal(BytesOf(map), BytesOf(plans.ReadAll()["Odd"]));
    }

    /// <summary>
    /// Spares the map types an Equals of their own: two maps count as equal when Protobuf writes
    /// the same bytes for both.
    /// </summary>
    private static byte[] BytesOf(FullMapData map)
    {
        using var bytes = new MemoryStream();
        Serializer.Serialize(bytes, map);
        return bytes.ToArray();
    }
}
