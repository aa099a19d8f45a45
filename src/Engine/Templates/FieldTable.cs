using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>
/// The members of a class that text can name: its fields, private and inherited ones too, and its settable
/// properties. A name may begin with either case, so "gap" sets Gap. A property goes before the field behind it,
/// for its setter knows what else has to change.
/// </summary>
public sealed class FieldTable
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, FieldTable> Known = new();

    private readonly Dictionary<string, Member> members = new(StringComparer.Ordinal);
    private readonly List<Stored> fields = [];

    private FieldTable(Type type)
    {
        for (var at = type; at is not null && at != typeof(object) && at != typeof(Component) && at != typeof(EngineObject); at = at.BaseType)
        {
            foreach (var field in at.GetFields(Own))
            {
                fields.Add(new Stored(field, at));
                if (!field.Name.StartsWith('<')) members.TryAdd(field.Name, new Member(field));
            }
            foreach (var property in at.GetProperties(Own))
            {
                if (property.GetIndexParameters().Length == 0) members.TryAdd(property.Name, new Member(property));
            }
        }
        if (typeof(Component).IsAssignableFrom(type))
            members.TryAdd(nameof(Component.Enabled), new Member(typeof(Component).GetProperty(nameof(Component.Enabled))!));
    }

    /// <summary>All fields, those behind automatic properties included.</summary>
    public IReadOnlyList<Stored> Fields => fields;

    public static FieldTable Of(Type type) => Known.GetOrAdd(type, static t => new FieldTable(t));

    public Member? Find(string name)
    {
        if (name.Length == 0) return null;
        var exact = members.GetValueOrDefault(name);
        var otherCase = char.IsUpper(name[0]) ? char.ToLowerInvariant(name[0]) : char.ToUpperInvariant(name[0]);
        var other = members.GetValueOrDefault(otherCase + name[1..]);
        if (exact is null) return other;
        return exact.Info is FieldInfo && other is { Info: PropertyInfo, CanWrite: true } ? other : exact;
    }

    /// <summary>A field, or what stands behind an automatic property.</summary>
    public sealed class Stored
    {
        private const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

        internal Stored(FieldInfo info, Type declaring)
        {
            Info = info;
            Name = info.Name;
            IsPart = info.IsDefined(typeof(PartAttribute), false);
            IsOpen = info.IsPublic || IsPart;
            if (info.Name.StartsWith('<'))
            {
                Name = info.Name[1..info.Name.IndexOf('>')];
                IsOpen = declaring.GetProperty(Name, Any)?.SetMethod?.IsPublic == true;
            }
            IsPlain = info.FieldType.IsPrimitive || info.FieldType.IsEnum || info.FieldType == typeof(string);
            IsState = typeof(Delegate).IsAssignableFrom(info.FieldType) || info.IsDefined(typeof(NotCopiedAttribute));
        }

        public FieldInfo Info { get; }

        /// <summary>The name that text uses: the property's where there is one.</summary>
        public string Name { get; }

        /// <summary>Whether the template must fill it.</summary>
        internal bool IsPart { get; }

        /// <summary>Whether it is public or must be filled by the template.</summary>
        public bool IsOpen { get; }

        /// <summary>Whether a copy of the object can take the value as it is.</summary>
        internal bool IsPlain { get; }

        /// <summary>Runtime state, which is not copied.</summary>
        public bool IsState { get; }
    }

    public sealed class Member
    {
        private readonly FieldInfo? info;
        private readonly PropertyInfo? property;

        internal Member(FieldInfo info) => this.info = info;

        internal Member(PropertyInfo property) => this.property = property;

        public MemberInfo Info => info is not null ? info : property!;

        public string Name => Info.Name;

        public Type Type => info?.FieldType ?? property!.PropertyType;

        public bool CanWrite => info is not null || property!.SetMethod is not null;

        public object? Get(object on) => info is not null ? info.GetValue(on) : property!.GetValue(on);

        public void Set(object on, object? value)
        {
            if (info is not null) info.SetValue(on, value);
            else property!.SetValue(on, value);
        }
    }
}
