using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Copies a tree of objects. References into the tree point into the copy afterwards; other references and assets stay shared. A template is copied with
/// all fields; a live object only with its public fields and those its template filled.
/// </summary>
internal sealed class ObjectCopy
{
    private static readonly ConcurrentDictionary<Type, bool> RecordTypes = new();

    private readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);
    private readonly bool fromTemplate;

    private ObjectCopy(bool fromTemplate) => this.fromTemplate = fromTemplate;

    /// <summary>Creates an inert copy; the caller may set more fields and then awakens it.</summary>
    public static SceneObject Make(SceneObject source, Transform? parent)
    {
        var copy = new ObjectCopy(source.Inert);
        var root = copy.MakeObject(source, null);
        copy.FillFields(source);
        // Attach last, because an object may be copied into its own subtree.
        if (parent is not null) root.Transform.JoinParent(parent);
        root.SettleDying();
        return root;
    }

    private SceneObject MakeObject(SceneObject source, Transform? parent)
    {
        var copy = new SceneObject(source.Name, parent, source.Transform is RectTransform, inert: true)
        {
            Tag = source.Tag,
            ObjectLayer = source.ObjectLayer,
            Active = source.Active,
        };
        copies.Add(source, copy);
        copies.Add(source.Transform, copy.Transform);
        copy.Transform.CopyPlaceFrom(source.Transform);
        for (var i = 1; i < source.Components.Count; i++)
        {
            var component = source.Components[i];
            var made = (Component)Activator.CreateInstance(component.GetType(), nonPublic: true)!;
            made.Enabled = component.Enabled;
            made.FilledByTemplate = component.FilledByTemplate;
            copy.AddComponent(made);
            copies.Add(component, made);
        }
        foreach (var child in source.Transform.Children) MakeObject(child.Object, copy.Transform);
        return copy;
    }

    private void FillFields(SceneObject source)
    {
        for (var i = 1; i < source.Components.Count; i++)
        {
            var from = source.Components[i];
            var to = copies[from];
            foreach (var field in FieldTable.Of(from.GetType()).Fields)
            {
                if (!IsCopied(from, field)) continue;
                var value = field.Info.GetValue(from);
                field.Info.SetValue(to, field.IsPlain ? value : CopyValue(value));
            }
        }
        foreach (var child in source.Transform.Children) FillFields(child.Object);
    }

    private bool IsCopied(Component from, FieldTable.Stored field)
    {
        if (field.IsState) return false;
        if (fromTemplate || field.IsOpen || field.Info.DeclaringType!.Assembly == typeof(Component).Assembly) return true;
        return from.FilledByTemplate is { } filled && filled.Contains(field.Name);
    }

    private object? CopyValue(object? value)
    {
        switch (value)
        {
            case null or string or Type:
                return value;
            case EngineObject thing:
                return copies.GetValueOrDefault(thing, thing);
            case ICopiedWithObject record:
                return record.CopyFor(CopyValue);
            case Array array:
                var copiedArray = (Array)array.Clone();
                if (array.Rank == 1 && !array.GetType().GetElementType()!.IsPrimitive)
                {
                    for (var i = 0; i < array.Length; i++) copiedArray.SetValue(CopyValue(array.GetValue(i)), i);
                }
                return copiedArray;
            case IDictionary map when value.GetType().IsGenericType:
                var copiedMap = (IDictionary)Activator.CreateInstance(value.GetType())!;
                foreach (DictionaryEntry entry in map) copiedMap.Add(CopyValue(entry.Key)!, CopyValue(entry.Value));
                return copiedMap;
            case IList list when value.GetType().IsGenericType:
                var copiedList = (IList)Activator.CreateInstance(value.GetType())!;
                foreach (var item in list) copiedList.Add(CopyValue(item));
                return copiedList;
            default:
                return RecordTypes.GetOrAdd(value.GetType(), static type => type.IsDefined(typeof(TemplateRecordAttribute))) ? CopyRecord(value) : value;
        }
    }

    private object CopyRecord(object record)
    {
        if (copies.TryGetValue(record, out var known)) return known;
        var copy = RuntimeHelpers.GetUninitializedObject(record.GetType());
        if (!record.GetType().IsValueType) copies.Add(record, copy);
        foreach (var field in FieldTable.Of(record.GetType()).Fields) field.Info.SetValue(copy, CopyValue(field.Info.GetValue(record)));
        return copy;
    }
}

/// <summary>A record of values and references that belongs to its component: templates can fill it, copies get their own.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class TemplateRecordAttribute : Attribute;

/// <summary>A value that makes its own copy when its object is copied, such as a control's bound listeners.</summary>
public interface ICopiedWithObject
{
    /// <summary>Gives the copy's own value; the function maps references from the source into the copy.</summary>
    object CopyFor(Func<object?, object?> map);
}
