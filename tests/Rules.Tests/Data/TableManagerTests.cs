/// <summary>
/// Checks how a table manager loads its rows, looks them up and behaves when a file is missing,
/// empty or broken. Manas is a minimal manager that reads made-up rows from a stream instead of the
/// shipped table. Loading happens on the first lookup or by Init, whose result tells whether
/// anything was loaded.
/// </summary>
public class TableManagerTests
{
    private sealed class Manas : DataWithIDManager<ManaExcelEntity, int>;

    /// <summary>
    /// Id 1 appears twice on purpose, with different mana, to show which row a lookup finds.
    /// </summary>
    private static readonly ManaExcelEntity[] Rows =
    [
        new() { id = 1, manaGained = 15 },
        new() { id = 2, manaGained = 20 },
        new() { id = 1, manaGained = 99 },
    ];

    [Fact]
    public void FirstRowOfAnIdWinsAndTheListKeepsAll()
    {
        var manager = new Manas { DataStream = Tables.FileOf(Rows) };

        // No Init before this: the lookup itself loads the table.
        Assert.Equal(15, manager.GetDataByID(1)!.manaGained);
        Assert.Equal([15, 20, 99], manager.GetList().Select(row => row.manaGained));
        Assert.Null(manager.GetDataByID(3));
    }

    [Fact]
    public void LoadsOnlyWhenThereIsSomethingToLoad()
    {
        var manager = new Manas();
        Assert.False(manager.Init());
        Assert.False(manager.IsInitialized);

        manager.DataStream = Tables.FileOf(Rows);
        Assert.True(manager.Init());
        Assert.False(manager.Init());
        // Even a forced load needs a new stream, as the first load has used up the old one. The
        // three rows stay.
        Assert.False(manager.Init(forceInit: true));
        Assert.Equal(3, manager.Count);

        // A table without rows is a file without bytes, and it counts.
        manager.DataStream = new MemoryStream();
        Assert.True(manager.Init(forceInit: true));
        Assert.Equal(0, manager.Count);
    }

    public static TheoryData<string, byte[]> BrokenFiles
    {
        get
        {
            var whole = Tables.FileOf(Rows).ToArray();
            // Each file breaks differently: a last row without its end, well-formed rows of
            // another class, and bytes that are no table at all.
            return new()
            {
                { "cut short", whole[..^1] },
                { "of another table", Tables.FileOf(new NPCExcelEntity { npcID = "Angel" }, new NPCExcelEntity { npcID = "Demon" }).ToArray() },
                { "a picture", [0x89, 0x50, 0x4E, 0x47, 0x0D, 0x0A] },
            };
        }
    }

    [Theory, MemberData(nameof(BrokenFiles))]
    public void ABrokenFileIsNamedAndChangesNothing(string what, byte[] file)
    {
        var manager = new Manas { DataStream = Tables.FileOf(Rows) };
        manager.Initialize();

        manager.DataStream = new MemoryStream(file);
        var fault = Assert.Throws<InvalidDataException>(() => manager.Init(forceInit: true));

        // Assert.True is used because it can name the failing case, which Assert.Contains cannot.
        Assert.True(fault.Message.Contains("ManaExcelEntity.bytes"), what);
        // The old rows survive, so a failed reload leaves the manager usable.
        Assert.Equal(15, manager.GetDataByID(1)!.manaGained);
    }

    [Fact]
    public void LookingUpARowAllocatesNothing()
    {
        var manager = new Manas { DataStream = Tables.FileOf(Rows) };
        // The first lookup loads the table, and its allocations must not fall into the measured
        // part.
        manager.GetDataByID(1);

        var before = GC.GetAllocatedBytesForCurrentThread();
        // Only ids 1 and 2 exist, so misses are measured as well as hits.
        for (var i = 0; i < 1000; i++) manager.GetDataByID(i);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public void TheLoaderKnowsEveryTable()
    {
        var managers = typeof(ITableManager).Assembly.GetTypes()
            .Where(type => type.IsAssignableTo(typeof(ITableManager)) && !type.IsAbstract && !type.Name.StartsWith("SO_"));

        // Only the expected side is sorted, so RowTypes itself must be in ordinal order of the
        // names. Each manager also needs a public constructor without parameters, because it is
        // created here to ask for its row type.
        Assert.Equal(
            managers.Select(type => ((ITableManager)Activator.CreateInstance(type)!).RowType.Name).Order(StringComparer.Ordinal),
            GameExcelManagerLoader.RowTypes.Select(row => row.Name));
    }
}
