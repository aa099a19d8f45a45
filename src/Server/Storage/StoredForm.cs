using System.Reflection;
using ProtoBuf;
using ProtoBuf.Meta;

namespace ZarnGame.Server;

/// <summary>The Protocol Buffers form of stored records: what travels, plus the members marked <see cref="StoredAttribute"/>.</summary>
internal static class StoredForm
{
    private static readonly RuntimeTypeModel Model = CreateModel();

    public static byte[] Write<T>(T record)
    {
        using var stream = new MemoryStream();
        Write(record, stream);
        return stream.ToArray();
    }

    public static void Write<T>(T record, Stream stream) => Model.Serialize(stream, record);

    public static T Read<T>(byte[] bytes) => Model.Deserialize<T>(new ReadOnlyMemory<byte>(bytes));

    /// <summary>The fields and properties that are stored; none for a type that isn't a record.</summary>
    public static IEnumerable<MemberInfo> MembersOf(Type type) =>
        type.IsDefined(typeof(ProtoContractAttribute)) ? Model[type].GetFields().Select(static field => field.Member) : [];

    /// <summary>The records, and all that they contain, as the text of a <c>.proto</c> file.</summary>
    public static string SchemaOf(IEnumerable<Type> records)
    {
        var options = new SchemaGenerationOptions { Syntax = ProtoSyntax.Proto2 };
        options.Types.AddRange(records);
        return Model.GetSchema(options);
    }

    public static void Prepare<T>() => Model.Prepare(typeof(T));

    private static RuntimeTypeModel CreateModel()
    {
        var model = RuntimeTypeModel.Create("Stored records");
        // Zeros are written too. Otherwise a 0 in a member that starts as -1 would be read back as -1.
        model.UseImplicitZeroDefaults = false;
        model.AutoCompile = RuntimeTypeModel.Default.AutoCompile;
        model.MetadataTimeoutMilliseconds = 60_000;
        model.AfterApplyDefaultBehaviour += static (_, added) => AddStoredMembers(added.MetaType);
        return model;
    }

    private static void AddStoredMembers(MetaType type)
    {
        const BindingFlags OwnMembers = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        foreach (var member in type.Type.GetMembers(OwnMembers))
        {
            if (member.GetCustomAttribute<StoredAttribute>() is { } stored) type.AddField(stored.Number, member.Name);
        }
    }
}
